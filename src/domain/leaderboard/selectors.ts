import { getUserId } from '@/auth/userSelectors'
import type { RootState } from '@/store/types'
import { memoize } from '@/util/memoize'
import { getLeagueTeamsByUserId } from '../league/selectors'

/** The tournament of the league's own staff; its leagues name it in their settings. */
export const qorEmployeeSiteId = '45'

/** Rows of a leaderboard that are asked for. */
export const leaderboardCount = 50

type InStore = Pick<RootState, 'leaderboardState' | 'leagueState' | 'userState'>

const getStandings = memoize(
  (
    leaderboardState: InStore['leaderboardState'],
    leagueState: InStore['leagueState'],
    siteId: string,
    userState: InStore['userState'],
  ) => {
    const own = getLeagueTeamsByUserId({ leagueState, userId: getUserId(userState) })
    return (leaderboardState.leaderboards?.[siteId] ?? []).map((entry) => ({
      ...entry,
      isUserTeam: own.some(
        ({ league, team }) => league.id === entry.league_id && team.id === entry.team_id,
      ),
    }))
  },
  Object.is,
)

/** A tournament's table, with the user's own teams marked. */
export const leaderboardStandingsSelector = (
  { leaderboardState, leagueState, userState }: InStore,
  { siteId }: { readonly siteId: string },
) => ({ leaderboard: getStandings(leaderboardState, leagueState, siteId, userState) })
