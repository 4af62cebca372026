import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native'
import { useOwnTaps } from '@/components/button/useOwnTaps'
import { Icon } from '@/components/icons/Icon'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'

export const GLYPH = 22
/** How far around its glyph a button is pressed. */
const REACH = 10

export interface ControlButtonProps {
  readonly iconSize?: number | undefined
  readonly onPress?: (() => void) | undefined
  /** Takes the place of the button's own spacing. */
  readonly style?: StyleProp<ViewStyle>
}

interface Props extends ControlButtonProps {
  readonly glyph: string
  /** For a button that switches something, and shows how it stands. */
  readonly isOn?: boolean | undefined
  readonly label: string
  readonly testID?: string | undefined
}

/** A glyph to press. It takes no more room than it shows, so that rows line up by their glyphs. */
export const ControlButton = (props: Props) => {
  const { glyph, iconSize = GLYPH, isOn, label, style, testID } = props
  const press = useOwnTaps(props.onPress)
  return (
    <View style={style}>
      <TouchableOpacity
        accessibilityLabel={label}
        accessibilityRole="button"
        accessibilityState={{ selected: isOn }}
        activeOpacity={0.8}
        aria-pressed={isOn}
        onPress={press}
        style={styles.reach}
        testID={testID}
      >
        <Icon color={THEME_COLORS.WHITE} name={glyph} size={iconSize} />
      </TouchableOpacity>
    </View>
  )
}

const styles = StyleSheet.create({ reach: { margin: -REACH, padding: REACH } })
