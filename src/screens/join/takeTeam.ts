/*
 * Pairs a join request with a lookup that yields the league's id if the store has a team of the
 * user there, and passes both to `takePlace`.
 */
import { joinLeague } from '@/api/vuzazad/actions/registration'
import { findTeamForUserId } from '@/domain/league/selectors'
import { getUserId } from '@/store/userSelectors'
import { takePlace } from './takePlace'

type Joining = Parameters<typeof joinLeague>[0]

/** Gets the user a team in the chosen league. */
export const takeTeam = (joining: Joining) =>
  takePlace({
    find: ({ leagueState, userState }) => {
      // The lookup gets the id as a string, whatever type the caller passed.
      const leagueId = String(joining.leagueId)
      const userId = getUserId(userState)
      return findTeamForUserId({ leagueId, leagueState, userId }) && leagueId
    },
    request: joinLeague(joining),
  })
