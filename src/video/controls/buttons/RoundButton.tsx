/*
 * Draws an icon on a disc for touch screens, or hands the same look and handler to
 * `TelevisionButton` for a remote control. The touch version works out its style again whenever
 * the pressed state changes.
 */
import { Pressable, type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { rgba } from '@/components/theme/rgba'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { TelevisionButton } from '../television/TelevisionButton'
import { type ControlButtonProps, GLYPH } from './ControlButton'

interface Props extends ControlButtonProps {
  readonly glyph: string
  /** The disc is always visible, not only while pressed. */
  readonly isFilled?: boolean | undefined
  readonly label: string
  /** The remote control finds the button by this id. */
  readonly nativeID?: string | undefined
  readonly testID: string
}

/** A round icon button, such as "Play". Quick presses in a row all count. */
export const RoundButton = (props: Props) => {
  const {
    glyph,
    iconSize = GLYPH,
    isFilled,
    label,
    nativeID,
    onPress,
    style = styles.spacing,
    testID,
  } = props
  // The remote control needs an id to find the button, so a button without one, such as `Replay`,
  // gets the touch version even on a television.
  if (props.isForTelevision && nativeID) {
    return <TelevisionButton {...{ glyph, iconSize, label, nativeID, onPress, testID }} />
  }
  // Later styles win, so `style` comes last and can override the disc. The default margin applies
  // only while the caller passes no `style`.
  const lookOf = ({ pressed }: { readonly pressed: boolean }): StyleProp<ViewStyle> => [
    styles.circle,
    (isFilled || pressed) && styles.filled,
    pressed && styles.pressed,
    style,
  ]
  // The handler is wrapped so that it doesn't receive the press event as an argument, and so that
  // a missing handler does nothing.
  return (
    <Pressable
      accessibilityLabel={label}
      accessibilityRole="button"
      onPress={() => onPress?.()}
      style={lookOf}
      testID={testID}
    >
      <Icon color={THEME_COLORS.WHITE} name={glyph} size={iconSize} />
    </Pressable>
  )
}

/**
 * The corner radius is half of this, which makes the square a circle.
 */
const DIAMETER = 48

const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    borderRadius: DIAMETER / 2,
    height: DIAMETER,
    justifyContent: 'center',
    width: DIAMETER,
  },
  filled: { backgroundColor: rgba(THEME_COLORS.GREY_DIVIDER, 0.4) },
  pressed: { opacity: 0.8 },
  spacing: { margin: 8 },
})
