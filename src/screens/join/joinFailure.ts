import { getError, getErrors } from '@/store/errors'
import { TRY_AGAIN, tellFailure } from '@/store/tellFailure'
import type { AppThunk } from '@/store/types'
import { staysSignedIn } from '@/store/userSelectors'

/**
 * Tells why a request has failed, if the errors in the form don't say it, or if the user has left
 * the form.
 */
export const tellJoinFailure =
  (isHere: () => boolean, { needsAccount = true, subject = 'Join League Failed' } = {}): AppThunk =>
  (dispatch, getState) => {
    // If the session has ended, the app already asks the user to sign in again.
    if (needsAccount && !staysSignedIn(getState().userState)) return
    const state = getState().leagueState
    const isOverLimit = getError({ key: 'USER_OVER_MAX_TEAMS', state }) !== undefined
    const reasons = isOverLimit ? ['You are over the max teams allowed.'] : getErrors({ state })
    const isInForm = reasons.length > 0 && !isOverLimit
    if (isInForm && isHere()) return
    const message = reasons.join('\n') || TRY_AGAIN
    dispatch(tellFailure({ isHere, message, subject, title: 'Error' }))
  }
