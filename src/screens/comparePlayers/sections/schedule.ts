import { getQorTeam } from '@/domain/qor/selectors'
import { figureOf } from '@/domain/stats/figureOf'
import { getMatchup } from '@/domain/stats/gameLogRow'
import { recordAt } from '@/util/shapeRecord'
import { range } from '@/util/values'
import { type Comparison, ofBoth } from './comparison'

type Weeks = Pick<Comparison, 'leagueSettings' | 'selectedId'>

/** The remaining weeks before the playoffs, and the weeks of the playoffs. */
export const getWeeksAhead = ({ leagueSettings, selectedId: { week } }: Weeks) => {
  const { endWeek, hasPlayoffs, playoffsEndWeek, playoffsStartWeek } = leagueSettings ?? {}
  const playoffsStart = hasPlayoffs && playoffsStartWeek ? playoffsStartWeek : undefined
  const remaining = range(week, (playoffsStart ?? (endWeek || 0) + 1) - 1)
  const playoffs = playoffsStart && playoffsEndWeek ? range(playoffsStart, playoffsEndWeek) : []
  return [
    {
      title: remaining.length === 1 ? 'Next Game' : `Next ${remaining.length} Games`,
      weeks: remaining,
    },
    { title: 'Razedod Playoffs', weeks: playoffs },
  ].filter(({ weeks }) => weeks.length > 0)
}

/**
 * How hard each player's remaining schedule is for his position, as a rank among all clubs. 1 is
 * the hardest.
 */
export const getDifficulties = ({ players, qorState, selectedId: { season } }: Comparison) =>
  ofBoth(players, ({ position, qorTeamId }) => {
    const club = getQorTeam({ qorState, qorTeamId })
    const figures = recordAt(club?.stats, 'season', season, 'positions', position ?? '')
    return figureOf(figures, 'vuzazadRankAgainstSchedule')
  })

/** Both players' opponents in a week. */
export const getWeekOpponents = ({ players, selectedId: { season } }: Comparison, week: number) =>
  ofBoth(players, ({ advanced, qorGames, stats }) =>
    getMatchup({
      advancedWeeklyStats: advanced?.week?.[season],
      seasonGames: qorGames?.[season],
      week,
      weekStats: stats?.week?.[season]?.[week],
    }),
  )
