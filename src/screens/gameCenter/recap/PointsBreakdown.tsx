/*
 * Compares the two teams' points as horizontal bars, grouped by measure. `breakDownPoints`
 * supplies the labelled measures, with a value and a share of the width for each bar. A bar finds
 * its team and colour by its index, so the bars, `teams` and `SIDE_COLORS` must keep the same
 * order.
 */
import { StyleSheet, View } from 'react-native'
import { Text } from '@/components/text/Text'
import { FONTS } from '@/components/theme/fonts'
import { LETTERING } from '@/components/theme/lettering'
import { formatPoints } from '@/domain/points/points'
import type { BothTeams } from './matchupRecap'
import { ChartKey, RecapSection, SIDE_COLORS } from './RecapSection'
import { breakDownPoints } from './recapFigures'

/**
 * The bar and the empty view after the figure split the remaining width, so a share has to lie
 * between 0 and 1. In a row 256 wide the figure takes 48 plus a margin of 8, and a share of 0.75
 * gives a bar of 150 and a gap of 50.
 */
export const PointsBreakdown = ({ teams }: { readonly teams: BothTeams }) => (
  <RecapSection
    description="Team points broken down by projected, actual, and optimal (best possible lineup)"
    title="Points Breakdown"
  >
    {breakDownPoints(teams).map(({ bars, label }) => (
      <View key={label} style={styles.measure}>
        <Text style={LETTERING.strongText}>{label}</Text>
        {bars.map(({ share, value }, side) => (
          <View key={SIDE_COLORS[side]} style={styles.row}>
            <View style={{ flex: share }}>
              <View style={[styles.bar, { backgroundColor: SIDE_COLORS[side] }]} />
            </View>
            <Text
              accessibilityLabel={`${teams[side]?.name} ${formatPoints(value)} points`}
              style={styles.value}
            >
              {formatPoints(value)}
            </Text>
            <View style={{ flex: 1 - share }} />
          </View>
        ))}
      </View>
    ))}
    <ChartKey teams={teams} />
  </RecapSection>
)

/**
 * The fixed width of `value` keeps the bars on one scale, however long their figures are.
 */
const styles = StyleSheet.create({
  measure: { marginTop: 8 },
  row: { alignItems: 'center', flexDirection: 'row' },
  bar: { height: 16 },
  value: {
    fontFamily: FONTS.EXO2_EXTRA_BOLD_ITALIC,
    fontSize: 12,
    lineHeight: 20,
    marginLeft: 8,
    width: 48,
  },
})
