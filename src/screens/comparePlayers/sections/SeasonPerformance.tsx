/*
 * Compares two players over the season: rank, average points, and the percentages of teams that
 * roster and start them. Each figure is read for both sides at once as a pair, index 0 for the
 * left player and 1 for the right, and the pair feeds both the cells and the difference of a row.
 * Rank and average belong to the season, while the research percentages belong to the selected
 * week.
 */
import { View } from 'react-native'
import { PieChart } from '@/components/charts/PieChart'
import { HexagonWithBorder } from '@/components/hexagon/HexagonWithBorder'
import { Text } from '@/components/text/Text'
import { COLORS } from '@/components/theme/colors'
import {
  getSeasonAveragePoints,
  getSeasonRank,
  getWeeklyResearchStats,
} from '@/domain/player/figures'
import { decimal } from '@/util/conversions'
import { CompareRow } from '../CompareRow'
import { COMPARE_PLAYER_COLORS } from '../comparePlayerColors'
import { compareStyles as styles } from '../compareStyles'
import { ComparisonSection, GroupHeader } from './ComparisonSection'
import { PointsCell } from './cells'
import { type Comparison, getDifference, ofBoth } from './comparison'

interface RankBadgeProps {
  readonly name: string
  readonly position: string
  readonly rank: number | string | undefined
  readonly dim?: boolean
}

/**
 * The default shows an unknown rank as "-" and reads it out the same way. As the outer view is
 * `accessible`, a screen reader takes the badge as one element with the full label instead of
 * reading its two texts apart.
 */
const RankBadge = ({ dim, name, position, rank = '-' }: RankBadgeProps) => (
  <View
    accessibilityLabel={`${name} ${position} Rank ${rank}`}
    accessible
    style={styles.rankHexagonContainer}
  >
    <HexagonWithBorder borderColor={COLORS.WILD_SAND} color={COLORS.WHITE} size={72}>
      <Text style={styles.rankHexagonLabel}>{`${position} RNK`}</Text>
      <Text style={[styles.rankHexagonText, dim && styles.dimStat]}>{rank}</Text>
    </HexagonWithBorder>
  </View>
)

/** The label must not be taller than the rings beside it. */
const MAX_LABEL_HEIGHT = 60

/**
 * Pairs each percentage with the field that holds its change. `as const` keeps the field names
 * literal, so they can index the research figures.
 */
const TRENDS = [
  { label: 'Rost %', percent: 'percentRostered', change: 'percentRosteredChange' },
  { label: 'Start %', percent: 'percentStarted', change: 'percentStartedChange' },
] as const

export const SeasonPerformance = ({ players, selectedId: { season, week } }: Comparison) => {
  // Empty texts replace a missing name or position, so that no label says "undefined".
  const names = ofBoth(players, ({ name, position }) => ({
    name: name ?? '',
    position: position ?? '',
  }))
  // A missing rank is passed to the difference as 999. As lower is better there, a player ranked
  // 12 leads one without a rank.
  const ranks = ofBoth(players, (player) => getSeasonRank({ player, season }))
  const averages = ofBoth(players, (player) => getSeasonAveragePoints({ player, season }))
  const research = ofBoth(players, (player) => getWeeklyResearchStats({ player, season, week }))
  return (
    <ComparisonSection title="Season Performance">
      <CompareRow
        Component={RankBadge}
        diff={getDifference(ranks, { isLowerBetter: true, missing: 999 })}
        label="Season Rnk"
        stats={[
          { ...names[0], rank: ranks[0] },
          { ...names[1], rank: ranks[1] },
        ]}
      />
      <CompareRow
        Component={PointsCell}
        diff={getDifference(averages)}
        label="Avg Pts"
        stats={[
          { name: names[0].name, points: averages[0] },
          { name: names[1].name, points: averages[1] },
        ]}
      />
      <GroupHeader title="Season Trends" />
      {TRENDS.map(({ change, label, percent }) => {
        // Builds one player's ring. A single index picks figures, name and colour, so the sides
        // can't get mixed up.
        const ringOf = (side: 0 | 1) => ({
          change: decimal(research[side]?.[change]),
          chartKey: names[side].name,
          color: COMPARE_PLAYER_COLORS[side],
          percent: decimal(research[side]?.[percent]),
        })
        // The percentages decide the difference, not their changes: 80 and falling still leads 60
        // and rising.
        return (
          <CompareRow
            Component={PieChart}
            diff={getDifference(ofBoth(research, (figures) => figures?.[percent]))}
            key={label}
            label={label}
            maxLabelHeight={MAX_LABEL_HEIGHT}
            stats={[ringOf(0), ringOf(1)]}
          />
        )
      })}
    </ComparisonSection>
  )
}
