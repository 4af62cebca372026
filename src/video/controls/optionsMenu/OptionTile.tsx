/*
 * Draws one row of an options page: a check mark if selected, the title, and for a link the
 * current value and a chevron. The row holds no state; selection comes in with the option, and a
 * press goes straight to the option's handler.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'
import type { Option } from './optionsPages'

/**
 * Takes a whole `Option`, so the menu can spread one into the tile and add just the size.
 */
interface Props extends Option {
  readonly isSmallContainer: boolean | undefined
}

/**
 * Selection is announced as well as drawn, through both the accessibility state and
 * `aria-pressed`. Without a value, as for a plain choice, no second text is rendered.
 */
export const OptionTile = (props: Props) => {
  const { isSelected, isSmallContainer, label, leadsOn, testID, title, value } = props
  return (
    <TouchableOpacity
      accessibilityLabel={label}
      accessibilityRole="button"
      accessibilityState={{ selected: isSelected }}
      activeOpacity={0.8}
      aria-pressed={isSelected}
      onPress={() => props.onPress()}
      style={styles.tile}
      testID={testID}
    >
      <View style={styles.check}>
        {isSelected ? (
          <Icon
            color={THEME_COLORS.WHITE}
            name={ICON_TYPES.CHECK_SIMPLE}
            size={16}
            testID="options-menu-option-tile-check-icon"
          />
        ) : null}
      </View>
      <Text
        style={[
          styles.title,
          isSmallContainer && styles.small,
          (isSelected || leadsOn) && styles.bright,
        ]}
      >
        {title}
      </Text>
      {value ? <Text style={[styles.title, styles.bright, styles.value]}>{value}</Text> : null}
      {leadsOn ? (
        <Icon
          color={THEME_COLORS.WHITE}
          name={ICON_TYPES.CHEVRON_RIGHT}
          size={16}
          testID="options-menu-option-tile-chevron-icon"
        />
      ) : null}
    </TouchableOpacity>
  )
}

/**
 * Order matters where the title combines these: `small` and `bright` come after `title` to
 * override its size, colour and font. `check` keeps its width without an icon, so titles line up.
 * `value` fills the remaining row, which pushes the chevron to the right edge.
 */
const styles = StyleSheet.create({
  bright: { color: THEME_COLORS.WHITE, fontFamily: THEME_FONTS.QUENTASANS_BOLD },
  check: { width: 32 },
  small: { fontSize: 12 },
  tile: { alignItems: 'center', flexDirection: 'row', minHeight: 36 },
  title: {
    color: THEME_COLORS.GREY_SANTAS,
    fontFamily: THEME_FONTS.QUENTASANS_MEDIUM,
    fontSize: 14,
  },
  value: { flex: 1, textAlign: 'right' },
})
