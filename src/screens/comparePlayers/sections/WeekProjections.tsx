/*
 * Compares what two players are expected to do in the selected week and whom they meet.
 * `shapeWeekProjections` gives one object for each player, and the rows read that pair: points and
 * expert rank, then the opponents, then the opponents' ranks. An expert rank is better when lower,
 * but an opponent's rank is better when higher, since a low one means a harder matchup.
 */
import { View } from 'react-native'
import { logoDisc, QORTeamLogo } from '@/components/player/QORTeamLogo'
import { Text } from '@/components/text/Text'
import { CompareRow } from '../CompareRow'
import { compareStyles as styles } from '../compareStyles'
import { ComparisonSection, GroupHeader } from './ComparisonSection'
import { OpponentRankCell, PointsCell, RankCell, ValueCell } from './cells'
import { type Comparison, getDifference, ofBoth } from './comparison'
import { shapeWeekProjections, type WeekProjection } from './shapeWeekProjections'

/**
 * Without an abbreviation, neither the opponent's text nor the time appears. If there is no bye
 * either, the cell stays empty but keeps its width.
 */
const Opponent = ({ gameTime, isBye, opponent, opponentAbbr }: WeekProjection) => (
  <View style={styles.matchupHeader}>
    {opponentAbbr ? (
      <>
        <QORTeamLogo {...logoDisc} imageSize={32} size={48} teamAbbr={opponentAbbr} />
        <Text style={styles.matchupText}>{opponent}</Text>
        <Text style={styles.matchupTime}>{gameTime}</Text>
      </>
    ) : (
      isBye && <Text style={styles.matchupBye}>BYE</Text>
    )}
  </View>
)

const OPPONENT_RANKS = [
  { label: 'Rnk vs Pass', figure: 'passRank' },
  { label: 'Rnk vs Run', figure: 'runRank' },
] as const

/** Both players' projections for the week, and how strong their opponents are. */
export const WeekProjections = (comparison: Comparison) => {
  const { players, selectedId } = comparison
  const weeks = shapeWeekProjections(comparison)
  // Used in the accessibility labels of the cells; a missing name becomes an empty text.
  const names = ofBoth(players, ({ name }) => name ?? '')
  const projections = ofBoth(weeks, ({ projectedPts }) => projectedPts)
  // An unranked player enters the difference as 999, so a rank of 8 leads, while his cell still
  // shows "-".
  const expertRanks = ofBoth(weeks, ({ expertRank }) => expertRank)
  // `flatMap` drops a missing position, and the set merges equal ones. RB beside WR gives rows for
  // both positions, WR beside WR gives them once.
  const positions = new Set(players.flatMap(({ position }) => position || []))
  // Makes a row of opponents' ranks, for the fixed figures as well as for each position. `read` is
  // applied to both weeks, so the sides can't differ in what they show. The label is also the key,
  // so it must be unique within its list.
  const rankRow = (label: string, read: (week: WeekProjection) => number | string | undefined) => {
    const ranks = ofBoth(weeks, read)
    return (
      <CompareRow
        Component={OpponentRankCell}
        diff={getDifference(ranks)}
        key={label}
        label={label}
        stats={ofBoth(ranks, (rank) => ({ rank }))}
      />
    )
  }
  return (
    <ComparisonSection title={`Week ${selectedId.week} Projections`}>
      <CompareRow
        Component={PointsCell}
        diff={getDifference(projections)}
        label="Projected Pts"
        stats={[
          { name: names[0], points: projections[0] },
          { name: names[1], points: projections[1] },
        ]}
      />
      <CompareRow
        Component={RankCell}
        diff={getDifference(expertRanks, { isLowerBetter: true, missing: 999 })}
        label="Expert Rnk"
        stats={[
          { name: names[0], rank: expertRanks[0] },
          { name: names[1], rank: expertRanks[1] },
        ]}
      />
      <GroupHeader title={`Week ${selectedId.week} Matchup`} />
      <CompareRow
        Component={Opponent}
        label={<View style={styles.matchupSpacer} />}
        stats={weeks}
      />
      {OPPONENT_RANKS.map(({ figure, label }) => rankRow(label, (week) => week[figure]))}
      {[...positions].map((position) => {
        // Both opponents are measured against the same position, even if just one of the players
        // has it. A numeric 0 becomes `undefined` for the cell and so shows as "-", while the
        // difference gets the figure as it was read.
        const allowed = ofBoth(weeks, ({ against }) => against(position, 'vuzazadPtsAgainst'))
        return [
          rankRow(`Rnk vs ${position}`, ({ against }) => against(position, 'vuzazadRankAgainst')),
          <CompareRow
            Component={ValueCell}
            diff={getDifference(allowed)}
            key={`Avg Pts to ${position}`}
            label={`Avg Pts to ${position}`}
            stats={ofBoth(allowed, (points) => ({ value: points || undefined }))}
          />,
        ]
      })}
    </ComparisonSection>
  )
}
