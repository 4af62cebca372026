/*
 * Sends an application to join a league and carries out what follows from it. The steps depend on
 * their order: the user needs an account before the request, and the request must succeed before
 * the kept note is erased, the success is announced and the screen is left. Stopping earlier
 * leaves the note in place for another try.
 */
import { getUserLeagues } from '@/api/vuzazad/actions/league'
import { applyJoinLeague } from '@/api/vuzazad/actions/registration'
import { keepTyped } from '@/components/textInput/useTypedText'
import { Analytics } from '@/config/analytics/Analytics'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { showAlert } from '@/store/flowSlice'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { tellJoinFailure } from '../../joinFailure'
import { requireAccount } from '../../requireAccount'

interface Application {
  readonly applyNote: string
  readonly leagueId: string
}

/** Where the typed note is kept until it has been sent. */
export const applyNoteField = (leagueId: string) => `applyNote.${leagueId}`

/** Sends the application to the commissioner and goes back to the list of leagues. */
export const applyToLeague =
  (application: Application, isHere: () => boolean): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const { fanLeaguesApplyButton, fanLeaguesApplyNote } = trackingValues.action
    // Both actions are tracked before the account is checked, so an attempt that ends there counts
    // too. An application without a note counts as a press of the button alone.
    if (application.applyNote) Analytics.shared.trackAction(fanLeaguesApplyNote)
    Analytics.shared.trackAction(fanLeaguesApplyButton)
    if (!(await requireAccount())) return
    if (!(await dispatch(applyJoinLeague(application)))) return dispatch(tellJoinFailure(isHere))
    // A refusal has returned above, so the note is erased just after a success.
    keepTyped(applyNoteField(application.leagueId), '')
    const message = "Congratulations! You've successfully applied to join a league"
    dispatch(showAlert({ message, type: 'success' }))
    // The user's record lists the application.
    dispatch(getUserLeagues({ userLeaguesCacheBuster: Date.now() }, { quietly: true }))
    // A user who has moved on would be pulled away from their new screen. The alert above appears
    // either way.
    if (isHere()) NavigationService.popTo(SCREENS.FAN_LEAGUES.KEY)
  }
