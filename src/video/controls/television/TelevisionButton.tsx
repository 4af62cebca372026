/*
 * Draws an icon in a round, focusable button for the television controls. The highlight component
 * tells its child whether it has the focus, and the child then fills its disc with the same colour
 * that serves as the underlay during a press.
 */
import { StyleSheet, View } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { rgba } from '@/components/theme/rgba'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { perfectSize } from './perfectSize'
import { QORTouchableHighlight } from './QORTouchableHighlight'

interface Props {
  readonly glyph: string
  readonly iconSize?: number | undefined
  readonly label: string
  readonly nativeID: string
  readonly onPress?: (() => void) | undefined
  readonly testID?: string | undefined
}

const DISC = rgba(THEME_COLORS.GREY_DIVIDER, 0.4)

/** An icon on a disc; the disc shows while the button has the focus. */
export const TelevisionButton = (props: Props) => {
  // The default icon takes two thirds of the disc's diameter, 40 of 60, on any screen, because
  // both go through `perfectSize`.
  const { glyph, iconSize = perfectSize(40), label, nativeID, onPress, testID } = props
  return (
    <QORTouchableHighlight
      accessibilityLabel={label}
      activeOpacity={0.8}
      nativeID={nativeID}
      onPress={onPress}
      style={styles.button}
      testID={testID}
      underlayColor={DISC}
    >
      {({ isFocused }) => (
        <View style={[styles.disc, isFocused && styles.focused]}>
          <Icon color={THEME_COLORS.WHITE} name={glyph} size={iconSize} />
        </View>
      )}
    </QORTouchableHighlight>
  )
}

const DIAMETER = perfectSize(60)

/**
 * Shared by the button and the disc inside it, so that the underlay and the focus colour fill the
 * same circle. The radius has to stay half the diameter.
 */
const round = { borderRadius: DIAMETER / 2, height: DIAMETER, width: DIAMETER }

const styles = StyleSheet.create({
  button: { ...round, margin: perfectSize(8) },
  disc: { ...round, alignItems: 'center', justifyContent: 'center' },
  focused: { backgroundColor: DISC },
})
