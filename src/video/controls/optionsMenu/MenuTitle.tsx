/*
 * Draws a heading of the options menu as a button with a chevron. On the main page it is a link
 * that leads to another page; on the other pages it is the title that leads back.
 */
import { StyleSheet, TouchableOpacity } from 'react-native'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { Text } from '@/components/text/Text'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import { THEME_FONTS } from '@/components/theme/tokens/themeFonts'

interface Props {
  /** The title returns to the previous page; otherwise it opens the page that it names. */
  readonly isBack?: boolean | undefined
  /**
   * Shrinks the text from 20 to 16 and the chevron from 22 to 16.
   */
  readonly isSmallContainer: boolean | undefined
  /**
   * Read out by screen readers in place of `title`, which is the visible text.
   */
  readonly label: string
  readonly testID: string
  readonly title: string
  /**
   * Called without the press event, so handlers can't come to depend on it.
   */
  readonly onPress: () => void
}

export const MenuTitle = (props: Props) => {
  const { isBack, isSmallContainer, label, testID, title } = props
  return (
    <TouchableOpacity
      accessibilityLabel={label}
      accessibilityRole="button"
      activeOpacity={0.8}
      onPress={() => props.onPress()}
      style={[styles.button, isBack && styles.back]}
      testID={testID}
    >
      <Text style={[styles.title, isSmallContainer && styles.small]}>{title}</Text>
      <Icon
        color={THEME_COLORS.WHITE}
        name={isBack ? ICON_TYPES.CHEVRON_LEFT : ICON_TYPES.CHEVRON_RIGHT}
        size={isSmallContainer ? 16 : 22}
      />
    </TouchableOpacity>
  )
}

/**
 * `back` reverses the row: the chevron comes second in the markup, but appears to the left of the
 * title.
 */
const styles = StyleSheet.create({
  back: { flexDirection: 'row-reverse' },
  button: { alignItems: 'center', flexDirection: 'row', gap: 8, minHeight: 40 },
  small: { fontSize: 16 },
  title: { color: THEME_COLORS.WHITE, fontFamily: THEME_FONTS.QUENTASANS_BOLD, fontSize: 20 },
})
