import { getUserId } from '@/auth/userSelectors'
import { getLeagueTeamsByUserId } from '@/domain/league/selectors'
import type { RootState } from '@/store/types'
import { memoize } from '@/util/memoize'

/** The user's leagues by id, each with the user's team, and the order in which home shows them. */
export const getLeagueRows = memoize(
  (leagueState: RootState['leagueState'], userState: RootState['userState']) => {
    const own = getLeagueTeamsByUserId({ leagueState, userId: getUserId(userState) })
    return {
      items: Object.fromEntries(own.map((leagueTeam) => [leagueTeam.league.id, leagueTeam])),
      order: own.map(({ league }) => league.id),
    }
  },
  Object.is,
)
