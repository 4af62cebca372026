import { AccountOperationError, Gigya } from '@/auth/Gigya'
import { logout } from '@/auth/session'
import { getSSOProxyUrl } from '@/auth/ssoProxyUrl'
import { getGigyaUID } from '@/auth/userSelectors'
import { failureView } from '@/components/errorView/failureView'
import { LogMonitor } from '@/config/log/LogMonitor'
import { NO_REPLY } from '@/platform/account/AccountFailure'
import { showDialog } from '@/platform/views/dialog'
import { promptUserToSignInAfterGettingLoggedOut } from '@/screens/webView/accountPrompts'
import type { AppThunk } from '@/store/types'

export interface AccountPage {
  /** Its place on the account site. */
  readonly path: string
  readonly params?: Readonly<Record<string, string>>
}

const causeOf = (error: unknown) =>
  error instanceof AccountOperationError ? error._originalError : undefined

// The service's codes begin with an HTTP status: any other failure says nothing of the session.
const REFUSAL = /^403/

/**
 * The address that opens a page of the account site for the signed-in user; none if there is no way
 * in, which he has then been told. Whom the account service has signed out is signed out here, too.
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
        // The prompt offers a sign-in, which waits for nobody who is still signed in.
        await dispatch(logout()).catch(() => undefined)
        promptUserToSignInAfterGettingLoggedOut()
      } else {
        const { subtitle, title } = failureView(cause?.code === NO_REPLY)
        showDialog({ message: subtitle, title })
      }
      return undefined
    }
  }
