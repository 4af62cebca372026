/*
 * Writes a number in the style of a player's row, with colour and a plus sign where it stands for
 * a change.
 */
import { StyleSheet } from 'react-native'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import { FONTS } from '@/components/theme/fonts'
import { READABLE } from '@/components/theme/readable'
import { formatPoints } from '@/domain/points/points'

interface Props {
  readonly value: number
  readonly isChange: boolean
  readonly dim: boolean
}

/** Points or wins. If `isChange`, the sign and the colour show a gain or a loss. */
export const GainText = ({ dim, isChange, value }: Props) => {
  const written = formatPoints(value)
  // The sign comes from the written text, not from `value`. A gain so small that it is written as
  // 0.00 therefore gets no plus and no colour. A minus is already part of the text.
  const change = isChange ? Math.sign(Number(written)) : 0
  return (
    <Text
      style={[
        styles.value,
        dim && styles.dim,
        change > 0 && styles.better,
        change < 0 && styles.worse,
      ]}
    >
      {change > 0 ? `+${written}` : written}
    </Text>
  )
}

const styles = StyleSheet.create({
  value: {
    color: COLORS.MINE_SHAFT,
    fontFamily: FONTS.EXO2_BOLD_ITALIC,
    fontSize: 14,
    marginLeft: 4,
  },
  dim: { fontFamily: FONTS.EXO2_MEDIUM_ITALIC },
  better: { color: READABLE.JADE },
  worse: { color: READABLE.TRINIDAD },
})
