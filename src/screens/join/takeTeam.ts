import { joinLeague } from '@/api/vuzazad/actions/registration'
import { getUserId } from '@/auth/userSelectors'
import { findTeamForUserId } from '@/domain/league/selectors'
import { takePlace } from './takePlace'

type Joining = Parameters<typeof joinLeague>[0]

/** Gives the user a team in a league that he has chosen. */
export const takeTeam = (joining: Joining) =>
  takePlace({
    find: ({ leagueState, userState }) => {
      const leagueId = String(joining.leagueId)
      const userId = getUserId(userState)
      return findTeamForUserId({ leagueId, leagueState, userId }) && leagueId
    },
    request: joinLeague(joining),
  })
