/*
 * Compares how hard the coming schedules of two players are, first as one rank for each and then
 * week by week. The functions of `schedule` choose the weeks, their group titles and the
 * opponents, and the components here turn those pairs into rows. A larger rank means an easier
 * schedule or opponent, so the differences keep their default direction and don't ask for
 * `isLowerBetter`.
 */
import { View } from 'react-native'
import { getDifficultyColor } from '@/components/player/difficultyColor'
import { logoDisc, QORTeamLogo } from '@/components/player/QORTeamLogo'
import { Text } from '@/components/text/Text'
import type { GameLogRow } from '@/domain/stats/gameLogRow'
import { ordinal } from '@/util/numbers'
import { CompareRow } from '../CompareRow'
import { compareStyles as styles } from '../compareStyles'
import { ComparisonSection, GroupHeader } from './ComparisonSection'
import { type Comparison, getDifference, ofBoth } from './comparison'
import { getDifficulties, getWeekOpponents, getWeeksAhead } from './schedule'

/**
 * Value and caption read as one phrase, such as "3rd hardest", so 1 is the hardest schedule. An
 * unknown rank shows as "-", without an ending.
 */
const Difficulty = ({ rank }: { readonly rank: number | string | undefined }) => (
  <View style={styles.labeledStat}>
    <Text style={[styles.statValueSmall, getDifficultyColor(rank)]}>
      {rank === undefined ? '-' : `${rank}${ordinal(rank)}`}
    </Text>
    <Text style={styles.statLabel}>hardest</Text>
  </View>
)

/**
 * An opponent shows his logo and text, a bye shows BYE, and a week with neither leaves an empty
 * cell that keeps its width. An away game against ABC with rank 5 reads "@ ABC (#5)"; without a
 * rank, the brackets go too.
 */
const Opponent = ({ awayGame, byeWeek, opponentAbbr, rankAgainstPosition: rank }: GameLogRow) => (
  <View style={styles.matchupStat}>
    {opponentAbbr ? (
      <>
        <QORTeamLogo {...logoDisc} teamAbbr={opponentAbbr} />
        <Text style={[styles.scheduleText, getDifficultyColor(rank)]}>
          {`${awayGame ? '@' : 'vs'} ${opponentAbbr}${rank ? ` (#${rank})` : ''}`}
        </Text>
      </>
    ) : (
      byeWeek && <Text style={styles.matchupBye}>BYE</Text>
    )}
  </View>
)

/** Both players' next opponents, and how hard their schedules are. */
export const StrengthOfSchedule = (comparison: Comparison) => {
  // The bare ranks go to the difference, and the same ranks wrapped as props go to the cells.
  const difficulties = getDifficulties(comparison)
  return (
    <ComparisonSection title="Strength of Schedule">
      <CompareRow
        Component={Difficulty}
        diff={getDifference(difficulties)}
        label="Difficulty"
        stats={ofBoth(difficulties, (rank) => ({ rank }))}
      />
      {getWeeksAhead(comparison).map(({ title, weeks }) => (
        <View key={title}>
          <GroupHeader title={title} />
          {weeks.map((week) => {
            // Each opponent row serves as the props of its cell, while the difference needs just
            // its rank against the player's position.
            const opponents = getWeekOpponents(comparison, week)
            return (
              <CompareRow
                Component={Opponent}
                diff={getDifference(ofBoth(opponents, (opponent) => opponent.rankAgainstPosition))}
                key={week}
                label={`Week ${week}`}
                stats={opponents}
              />
            )
          })}
        </View>
      ))}
    </ComparisonSection>
  )
}
