import { getLeagueSettings } from '@/api/vuzazad/actions/league'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { showAlert } from '@/store/flowSlice'
import { setLeagueId } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'

interface Entry {
  /** Empty where the reply names none. */
  readonly leagueId: string
  /** Without the congratulations. */
  readonly message: string
  /** Where to go without one. */
  readonly otherwise: () => void
  readonly tab: typeof NAVIGATORS.LEAGUE | typeof NAVIGATORS.TEAM
  /** Whether the user still waits for it: who has left the flow stays where he is. */
  readonly isWanted: () => boolean
}

/** Congratulates the user and takes him to the league that he has just joined or founded. */
export const enterLeague =
  ({ isWanted, leagueId, message, otherwise, tab }: Entry): AppThunk<Promise<void>> =>
  async (dispatch) => {
    // The tabs draw by a league's settings, which the reply lacks.
    if (leagueId) await dispatch(getLeagueSettings({ leagueId, withAuthToken: true }))
    dispatch(showAlert({ message: `Congratulations! ${message}`, type: 'success' }))
    if (!isWanted()) return
    if (!leagueId) return otherwise()
    dispatch(setLeagueId(leagueId))
    NavigationService.navigate(NAVIGATORS.APP, { screen: tab })
  }
