import { getQorTeam } from '@/domain/qor/selectors'
import { figureOf } from '@/domain/stats/figureOf'
import { getMatchup } from '@/domain/stats/gameLogRow'
import { recordAt } from '@/util/shapeRecord'
import { range } from '@/util/values'
import { type Comparison, ofBoth } from './comparison'

type Weeks = Pick<Comparison, 'leagueSettings' | 'selectedId'>

/** The weeks that are left, in two groups: those before the playoffs, and theirs. */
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

/** How hard the season's opponents are for players of each one's position: 1 is the hardest. */
export const getDifficulties = ({ players, qorState, selectedId: { season } }: Comparison) =>
  ofBoth(players, ({ position, qorTeamId }) => {
    const club = getQorTeam({ qorState, qorTeamId })
    const figures = recordAt(club?.stats, 'season', season, 'positions', position ?? '')
    return figureOf(figures, 'vuzazadRankAgainstSchedule')
  })

/** Whom both players meet in a week. */
export const getWeekOpponents = ({ players, selectedId: { season } }: Comparison, week: number) =>
  ofBoth(players, ({ advanced, qorGames, stats }) =>
    getMatchup({
      advancedWeeklyStats: advanced?.week?.[season],
      seasonGames: qorGames?.[season],
      week,
      weekStats: stats?.week?.[season]?.[week],
    }),
  )
