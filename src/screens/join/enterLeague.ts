import { getLeagueSettings, getUserLeagues } from '@/api/vuzazad/actions/league'
import { forgetInvitation } from '@/domain/invitation/invitationSlice'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { getError } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import { setLeagueId } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'

interface Entry {
  /** Empty if the server hasn't sent the id. */
  readonly leagueId: string
  /** Text after "Congratulations!". */
  readonly message: string
  /** Leaves the flow if there is no league id. */
  readonly otherwise: () => void
  readonly tab: typeof NAVIGATORS.LEAGUE | typeof NAVIGATORS.TEAM
  /** False if the user has left the screen meanwhile. Then no other screen opens. */
  readonly isHere: () => boolean
}

/** Opens the user's team in a league that they have already joined. */
export const openOwnTeam =
  (leagueId: string): AppThunk =>
  (dispatch) => {
    dispatch(setLeagueId(leagueId))
    NavigationService.navigate(NAVIGATORS.APP, { screen: NAVIGATORS.TEAM })
  }

/**
 * Opens the user's team if the league has refused them because they already have one, for example
 * since they joined in another browser tab. Resolves with whether that was the reason.
 */
export const enterJoinedLeague =
  (leagueId: string, isHere: () => boolean): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const message = getError({ key: 'alreadyJoined', state: getState().leagueState })
    if (!message || !isHere()) return false
    await Promise.all([
      dispatch(getUserLeagues({}, { quietly: true })),
      dispatch(getLeagueSettings({ leagueId, withAuthToken: true })),
    ])
    dispatch(forgetInvitation(leagueId))
    dispatch(showAlert({ message, type: 'success' }))
    if (isHere()) dispatch(openOwnTeam(leagueId))
    return true
  }

/** Congratulates the user and opens the league that they have just joined or created. */
export const enterLeague =
  ({ isHere, leagueId, message, otherwise, tab }: Entry): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The tabs need the league's settings, which joining or creating a league doesn't load.
    if (leagueId) await dispatch(getLeagueSettings({ leagueId, withAuthToken: true }))
    dispatch(forgetInvitation(leagueId))
    dispatch(showAlert({ message: `Congratulations! ${message}`, type: 'success' }))
    if (!isHere()) return
    if (!leagueId) return otherwise()
    dispatch(setLeagueId(leagueId))
    NavigationService.navigate(NAVIGATORS.APP, { screen: tab })
  }
