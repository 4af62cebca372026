/*
 * Joins a tournament's table with the user's own teams, so that a screen can mark their rows. The
 * work is done in a memoized function, and the exported selector only picks the slices and the
 * site id for it.
 */
import type { RootState } from '@/store/types'
import { getUserId } from '@/store/userSelectors'
import { memoize } from '@/util/memoize'
import { getLeagueTeamsByUserId } from '../league/selectors'

/** Site id of the tournament for QOR's employees. */
export const qorEmployeeSiteId = '45'

/** Number of rows to request. */
export const leaderboardCount = 50

type InStore = Pick<RootState, 'leaderboardState' | 'leagueState' | 'userState'>

/**
 * Takes the slices one by one, because an object that wraps them could be new at each call even if
 * they hadn't changed.
 */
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

/** A tournament's leaderboard, with the user's teams marked. */
export const leaderboardStandingsSelector = (
  { leaderboardState, leagueState, userState }: InStore,
  { siteId }: { readonly siteId: string },
) => ({ leaderboard: getStandings(leaderboardState, leagueState, siteId, userState) })
