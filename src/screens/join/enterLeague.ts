import { getLeagueSettings } from '@/api/vuzazad/actions/league'
import { forgetInvitation } from '@/domain/invitation/invitationSlice'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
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
  readonly isWanted: () => boolean
}

/** Congratulates the user and opens the league that they have just joined or created. */
export const enterLeague =
  ({ isWanted, leagueId, message, otherwise, tab }: Entry): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The tabs need the league's settings, which joining or creating a league doesn't load.
    if (leagueId) await dispatch(getLeagueSettings({ leagueId, withAuthToken: true }))
    dispatch(forgetInvitation(leagueId))
    dispatch(showAlert({ message: `Congratulations! ${message}`, type: 'success' }))
    if (!isWanted()) return
    if (!leagueId) return otherwise()
    dispatch(setLeagueId(leagueId))
    NavigationService.navigate(NAVIGATORS.APP, { screen: tab })
  }
