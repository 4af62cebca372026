import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { TelevisionButton } from '../television/TelevisionButton'

export const GLYPH = 22
/** The touch area around the icon, in points. */
export const REACH = 10

export interface ControlButtonProps {
  readonly iconSize?: number | undefined
  /** The button is below the scrubber, so its touch area hardly extends upwards. */
  readonly isBelowLine?: boolean | undefined
  /** The button is pressed with a remote control. */
  readonly isForTelevision?: boolean | undefined
  readonly onPress?: (() => void) | undefined
  /** Replaces the button's own spacing. */
  readonly style?: StyleProp<ViewStyle>
}

interface Props extends ControlButtonProps {
  readonly color?: string | undefined
  readonly glyph: string
  /** State of a toggle button. */
  readonly isOn?: boolean | undefined
  readonly label: string
  /** The remote control finds the button by this id. */
  readonly nativeID?: string | undefined
  readonly testID?: string | undefined
}

/** An icon button. It takes up only the icon's size, so that rows align by their icons. */
export const ControlButton = (props: Props) => {
  const { glyph, iconSize = GLYPH, isBelowLine, isOn, label, nativeID, style, testID } = props
  const press = () => props.onPress?.()
  if (props.isForTelevision && nativeID) {
    return <TelevisionButton {...{ glyph, iconSize, label, nativeID, testID }} onPress={press} />
  }
  return (
    <View style={style}>
      <TouchableOpacity
        accessibilityLabel={label}
        accessibilityRole="button"
        accessibilityState={{ selected: isOn }}
        activeOpacity={0.8}
        aria-pressed={isOn}
        onPress={press}
        style={[styles.reach, isBelowLine && styles.belowLine]}
        testID={testID}
      >
        <Icon color={props.color ?? THEME_COLORS.WHITE} name={glyph} size={iconSize} />
      </TouchableOpacity>
    </View>
  )
}

const ABOVE = 2
const BELOW = 2 * REACH - ABOVE

const styles = StyleSheet.create({
  belowLine: {
    marginBottom: -BELOW,
    marginTop: -ABOVE,
    paddingBottom: BELOW,
    paddingTop: ABOVE,
  },
  reach: { margin: -REACH, padding: REACH },
})
