import { StyleSheet, View } from 'react-native'
import { THEME_COLORS } from '@/components/theme/tokens/themeColors'
import type { MidrollSlot } from '../../framework/displayTime'
import { getAdMarks } from './displayBar'

interface Props {
  /** In seconds without the ads, like `displayTime`. */
  readonly displayDuration: number
  readonly displayTime: number
  readonly midrollSlots: readonly MidrollSlot[] | undefined
}

/** Marks the ad breaks on the scrubber. Those already passed have a different colour. */
export const AdMarks = ({ displayDuration, displayTime, midrollSlots }: Props) =>
  getAdMarks(midrollSlots).map((mark) => (
    <View
      key={mark}
      style={[
        styles.mark,
        mark <= displayTime && styles.passed,
        { left: `${(mark / displayDuration) * 100}%` },
      ]}
    />
  ))

const styles = StyleSheet.create({
  mark: {
    backgroundColor: THEME_COLORS.YELLOW_VUZAZAD,
    borderRadius: 1,
    height: '100%',
    position: 'absolute',
    width: 8,
  },
  passed: { backgroundColor: THEME_COLORS.BLUE_VUZAZAD },
})
