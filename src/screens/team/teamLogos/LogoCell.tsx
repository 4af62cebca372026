/*
 * Draws one logo as a radio option of a grid. It keeps no choice itself: the parent says whether
 * the logo is selected and hears of each press. Selection shows in three ways at once, as a tint,
 * a check mark and the checked state for assistive technology, all from the same prop.
 */
import { StyleSheet, View } from 'react-native'
import { Avatar } from '@/components/avatar/Avatar'
import { TouchableDebounce } from '@/components/button/TouchableDebounce'
import { Icon } from '@/components/icons/Icon'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import { spacePress } from '@/platform/system/keyboard'

interface Props {
  readonly isSelected: boolean
  readonly label: string
  /**
   * Serves both the touch and the key press, so it should do no harm when called for a logo that
   * is already selected.
   */
  readonly onPress: () => void
  readonly source: string
}

/** A logo to choose, in a grid with three columns. */
export const LogoCell = ({ isSelected, label, onPress, source }: Props) => (
  <TouchableDebounce
    {...spacePress(onPress)}
    accessibilityLabel={label}
    accessibilityRole="radio"
    aria-checked={isSelected}
    onPress={onPress}
    style={styles.cell}
  >
    <View style={[styles.square, isSelected && styles.selected]}>
      <Avatar size={80} source={source}>
        {isSelected ? (
          <View style={styles.check}>
            <Icon color={COLORS.BRIGHT_TURQUOISE} name={ICON_TYPES.CHECK_SIMPLE} size={24} />
          </View>
        ) : null}
      </Avatar>
    </View>
  </TouchableDebounce>
)

/**
 * Three cells of 33.33% add up to just under the full width, so the third still fits in its line.
 * The check mark sticks out 4 points over the corner of the picture.
 */
const styles = StyleSheet.create({
  cell: {
    backgroundColor: COLORS.WHITE,
    borderColor: COLORS.WESTAR,
    borderWidth: 0.5,
    width: '33.33%',
  },
  square: { alignItems: 'center', aspectRatio: 1, justifyContent: 'center' },
  selected: { backgroundColor: rgba(COLORS.CERULEAN, 0.16) },
  check: {
    backgroundColor: COLORS.WHITE,
    borderRadius: 10,
    position: 'absolute',
    right: -4,
    top: -4,
  },
})
