/*
 * Draws points as two texts side by side, a larger whole part and smaller decimals, under one
 * spoken label. The value is formatted once, and both the texts and the label come from that
 * string, so they agree on rounding. The size is a key that both style sheets of figures must
 * have.
 */
import { memo } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { formatPoints } from '@/domain/points/points'
import { readAsOne } from '@/platform/system/screenReader'
import { Text } from '../text/Text'
import { COLORS } from '../theme/colors'
import { FONTS } from '../theme/fonts'
import { rgba } from '../theme/rgba'

interface Props {
  readonly value?: number | null | undefined
  readonly large?: boolean | undefined
  readonly small?: boolean | undefined
  /** For dark backgrounds. */
  readonly dark?: boolean | undefined
  /** Dims the points, for the team that lost. */
  readonly lost?: boolean | undefined
  readonly justifyContent?: ViewStyle['justifyContent']
  /** The team's name, for screen readers. */
  readonly teamName?: string | undefined
}

/**
 * `small` wins when both are set.
 */
const sizeOf = (large: boolean, small: boolean) => {
  if (small) return 'small'
  return large ? 'large' : 'normal'
}

/** Points with small, raised decimals. */
export const Points = memo((props: Props) => {
  const { dark = false, justifyContent = 'center', large = false, lost = false } = props
  const { small = false, teamName = '', value } = props
  const size = sizeOf(large, small)
  const color = dark ? COLORS.WHITE : COLORS.MINE_SHAFT
  // Stops null, undefined, 0 and NaN alike: they show a dash, which isn't dimmed for a lost game
  // and gets no label for screen readers.
  if (!value) {
    return (
      <View style={[styles.points, { justifyContent }]} testID="noPoints">
        <Text style={[wholeStyles[size], { color }]} testID="noPointsText">
          –
        </Text>
      </View>
    )
  }
  const written = formatPoints(value)
  // The string must contain a dot. -1.234 is written as "-1.23" and gives "-1" and "23"; the dot
  // is put back in front of the decimals below.
  const [whole, decimals] = written.split('.')
  // The points would be hard to read if they were any paler.
  const shade = { color: lost ? rgba(color, 0.72) : color }
  return (
    <View
      {...readAsOne}
      accessibilityLabel={`${teamName} ${written} Points`}
      style={[styles.points, { justifyContent }]}
    >
      <Text style={[wholeStyles[size], shade]} testID="wholePoints">
        {whole}
      </Text>
      <Text style={[decimalStyles[size], shade]}>{`.${decimals}`}</Text>
    </View>
  )
})

const figures = (fontSize: number, lineHeight: number, letterSpacing: number) => ({
  fontFamily: FONTS.EXO2_BOLD_ITALIC,
  fontSize,
  letterSpacing,
  lineHeight,
})

const wholeStyles = StyleSheet.create({
  normal: figures(20, 24, -0.3),
  large: figures(26, 32, -1.14),
  small: figures(16, 18, -0.3),
})

const decimalStyles = StyleSheet.create({
  normal: figures(14, 22, -0.2),
  large: figures(16, 26, -0.12),
  small: figures(10, 14, -0.12),
})

/**
 * Aligning the tops is what raises the decimals, since their line is shorter than that of the
 * whole part.
 */
const styles = StyleSheet.create({
  points: { alignItems: 'flex-start', flexDirection: 'row' },
})
