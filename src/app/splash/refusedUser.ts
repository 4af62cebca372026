import { logout } from '@/auth/session'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { userActions } from '@/store/actionTypes/user'
import type { AppThunk } from '@/store/types'
import { isLoggedIn } from '@/store/userSelectors'

/** Signs out a user whom the identity service refuses, and asks them to sign in again. */
export const leaveRefusedUser = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { userState } = getState()
  // Each running request reports the refusal, so this can be called several times.
  if (!isLoggedIn(userState) || userState.status === userActions.LOGOUT_PENDING) return
  const goHome = () => NavigationService.navigate(SCREENS.HOME.KEY)
  goHome()
  await dispatch(logout())
  // The user may have opened a league during the sign-out.
  goHome()
  const { promptUserToSignInAfterGettingLoggedOut } = await import(
    '@/screens/webView/accountPrompts'
  )
  promptUserToSignInAfterGettingLoggedOut()
}
