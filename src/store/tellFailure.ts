import { showDialog } from '@/platform/views/dialog'
import { type Alert, hideAlert, showAlert } from './flowSlice'
import type { AppThunk } from './types'
import { staysSignedIn } from './userSelectors'

/** For failures without a reason from the server. */
export const TRY_AGAIN = 'Please check your connection and try again.'

/** In ms. Longer than for other notices, since the text can have two lines. */
const READING_TIME = 6000

/**
 * Warns that a change has failed, in place of an earlier warning with the same text: changes often
 * fail together. If the user has signed out meanwhile, nobody is warned.
 */
export const warnOnce =
  (warning: Pick<Alert, 'message'> & Partial<Pick<Alert, 'timeout'>>): AppThunk =>
  (dispatch, getState) => {
    const { flowState, userState } = getState()
    if (!staysSignedIn(userState)) return
    const same = flowState.alerts.filter(({ message }) => message === warning.message)
    for (const { id } of same) dispatch(hideAlert(id))
    dispatch(showAlert({ ...warning, type: 'warning' }))
  }

export interface Failure {
  readonly title: string
  /** Begins the notice, if the title doesn't say what has failed. */
  readonly subject?: string | undefined
  readonly message?: string | undefined
  /** Called when the user closes the dialog. */
  readonly onOk?: (() => void) | undefined
  /** Whether the user is still where they asked for the change: see `rememberPlace`. */
  readonly isHere: () => boolean
}

/**
 * Tells the user that a change has failed. A dialog would interrupt them if they have gone on to
 * something else, such as a live draft, so they get a notice there.
 */
export const tellFailure =
  ({ isHere, message, onOk, subject, title }: Failure): AppThunk =>
  (dispatch) => {
    if (isHere()) {
      showDialog({ title, message, ...(onOk && { buttons: [{ text: 'OK', onPress: onOk }] }) })
      return
    }
    const texts = new Set([subject ?? title, message ?? title])
    dispatch(warnOnce({ message: [...texts].join(': '), timeout: READING_TIME }))
  }
