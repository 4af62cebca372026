import { getUserId } from '@/auth/userSelectors'
import { getLeague, getLeagueTeamsByUserId } from '@/domain/league/selectors'
import { setLeagueId } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'

/**
 * Who comes by an address has picked no league yet: his first one it is. Tells whether there is one
 * to show.
 */
export const selectOwnLeague = (): AppThunk<boolean> => (dispatch, getState) => {
  const { leagueState, selectedState, userState } = getState()
  const { leagueId } = selectedState
  const [own] = getLeagueTeamsByUserId({ leagueState, userId: getUserId(userState) })
  // The league may have been deleted, but not while none is known, as without a connection.
  if (leagueId && (!own || getLeague({ leagueId, leagueState }))) return true
  if (own) dispatch(setLeagueId(own.league.id))
  return Boolean(own)
}
