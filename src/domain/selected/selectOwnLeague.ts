import { getLeague, getLeagueTeamsByUserId, isLeagueListKnown } from '@/domain/league/selectors'
import { setLeagueId } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'
import { getUserId } from '@/store/userSelectors'

/**
 * Selects the user's first league if none is selected or the selected one is gone. Returns whether
 * there is a league to show.
 */
export const selectOwnLeague = (): AppThunk<boolean> => (dispatch, getState) => {
  const { leagueState, selectedState, userState } = getState()
  const { leagueId } = selectedState
  const [own] = getLeagueTeamsByUserId({ leagueState, userId: getUserId(userState) })
  // The selected league may have been deleted. Until the leagues have loaded, it stays selected.
  if (leagueId && (!isLeagueListKnown(leagueState) || getLeague({ leagueId, leagueState })))
    return true
  if (own || leagueId) dispatch(setLeagueId(own?.league.id ?? ''))
  return Boolean(own)
}
