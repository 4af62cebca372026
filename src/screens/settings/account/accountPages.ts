import { AccountOperationError, Gigya } from '@/auth/Gigya'
import { logout } from '@/auth/session'
import { getSSOProxyUrl } from '@/auth/ssoProxyUrl'
import { failureView } from '@/components/errorView/failureView'
import { LogMonitor } from '@/config/log/LogMonitor'
import { NO_REPLY } from '@/platform/account/AccountFailure'
import { showDialog } from '@/platform/views/dialog'
import { promptUserToSignInAfterGettingLoggedOut } from '@/screens/webView/accountPrompts'
import type { AppThunk } from '@/store/types'
import { getGigyaUID } from '@/store/userSelectors'

export interface AccountPage {
  /** Path on the account site. */
  readonly path: string
  readonly params?: Readonly<Record<string, string>>
}

const causeOf = (error: unknown) =>
  error instanceof AccountOperationError ? error._originalError : undefined

// Gigya's error codes begin with an HTTP status. Only 403 means that the session has ended.
const REFUSAL = /^403/

/**
 * Loads the signed address of an account page. If that fails, the user gets a message. If the
 * account's session has ended, the user is also signed out of the app.
 */
export const findAccountPage =
  (page: AccountPage): AppThunk<Promise<string | undefined>> =>
  async (dispatch, getState) => {
    const { debugState, userState } = getState()
    try {
      await Gigya.verifyLogin({ UID: getGigyaUID(userState) })
      return await getSSOProxyUrl({ ...page, environment: debugState.environment })
    } catch (error) {
      const cause = causeOf(error)
      LogMonitor.recordNonFatalError(`onNavigateToAccount: error: ${cause ?? error}`)
      if (cause && REFUSAL.test(cause.code)) {
        // The prompt's sign-in does nothing while the user still counts as signed in.
        await dispatch(logout()).catch(() => undefined)
        promptUserToSignInAfterGettingLoggedOut()
      } else {
        const { subtitle, title } = failureView(cause?.code === NO_REPLY)
        showDialog({ message: subtitle, title })
      }
      return undefined
    }
  }
