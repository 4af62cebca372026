import { logout } from '@/auth/session'
import { isLoggedIn } from '@/auth/userSelectors'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { userActions } from '@/store/actionTypes/user'
import type { AppThunk } from '@/store/types'

/** Signs out whom the identity service knows no more, and asks him to come back. */
export const leaveRefusedUser = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { userState } = getState()
  // Every request that was under way brings the same word.
  if (!isLoggedIn(userState) || userState.status === userActions.LOGOUT_PENDING) return
  const goHome = () => NavigationService.navigate(SCREENS.HOME.KEY)
  goHome()
  await dispatch(logout())
  // By now a press may have opened one of the leagues that have just gone.
  goHome()
  const { promptUserToSignInAfterGettingLoggedOut } = await import(
    '@/screens/webView/accountPrompts'
  )
  promptUserToSignInAfterGettingLoggedOut()
}
