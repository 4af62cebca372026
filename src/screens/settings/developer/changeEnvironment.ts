import { getGUID } from '@/auth/guid'
import { removeQORAuthToken } from '@/auth/identityToken'
import { logout, updateMvpd } from '@/auth/session'
import { getMVPD, isLoggedIn } from '@/auth/userSelectors'
import { restartApp } from '@/platform/system/restart'
import { showDialog } from '@/platform/views/dialog'
import { liveVideoActions } from '@/store/actionTypes/liveVideo'
import { setEnvironment } from '@/store/debugActions'
import type { AppThunk } from '@/store/types'
import { adobeLogout } from '@/watch/tvProviders/services/signIn'

const warn = (message: string, onPress?: () => void) =>
  showDialog({
    title: 'Warning',
    message,
    buttons: [{ text: 'OK', ...(onPress && { onPress }) }],
  })

const restart = async () => {
  const isRestarting = await restartApp().catch(() => false)
  if (!isRestarting) warn('The app could not restart. Close it and open it again.')
}

export const askForRestart = () => warn('The app requires a restart', restart)

/** No environment knows the users and the tokens of another. */
const leaveEnvironment = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { userState } = getState()
  dispatch({ type: liveVideoActions.PURGE_ALL })
  if (getMVPD(userState)) {
    // The service that is left may be out of reach; here the sign-in ends all the same.
    await adobeLogout({ deviceId: getGUID() }).catch(() => false)
    await dispatch(updateMvpd(null))
  }
  if (isLoggedIn(userState)) await dispatch(logout())
  await removeQORAuthToken()
}

/** Signs the user out and lets the app talk to other backends from its next start on. */
export const changeEnvironment =
  (environment: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (environment === getState().debugState.environment) return
    try {
      await dispatch(leaveEnvironment())
    } catch {
      warn('Signing out has failed, so the environment stays as it is.')
      return
    }
    await dispatch(setEnvironment(environment))
    askForRestart()
  }
