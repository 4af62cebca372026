import { getGUID } from '@/auth/guid'
import { removeQORAuthToken } from '@/auth/identityToken'
import { logout, updateMvpd } from '@/auth/session'
import { restartApp } from '@/platform/system/restart'
import { showDialog } from '@/platform/views/dialog'
import { liveVideoActions } from '@/store/actionTypes/liveVideo'
import { setEnvironment } from '@/store/debugActions'
import type { AppThunk } from '@/store/types'
import { getMVPD, isLoggedIn } from '@/store/userSelectors'
import { adobeLogout } from '@/watch/tvProviders/services/signIn'

const warn = (message: string, onPress?: () => void) =>
  showDialog({
    title: 'Warning',
    message,
    buttons: [{ text: 'OK', ...(onPress && { onPress }) }],
  })

const restart = async () => {
  const isRestarting = await restartApp().catch(() => false)
  if (!isRestarting) warn('The app couldn’t restart. Close it and open it again.')
}

export const askForRestart = () => warn('The app requires a restart', restart)

/** Signs out, since other environments don't know the user or the tokens. */
const leaveEnvironment = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  const { userState } = getState()
  dispatch({ type: liveVideoActions.PURGE_ALL })
  if (getMVPD(userState)) {
    // Signs out of the TV provider on this device, even if the service can't be reached.
    await adobeLogout({ deviceId: getGUID() }).catch(() => false)
    await dispatch(updateMvpd(null))
  }
  if (isLoggedIn(userState)) await dispatch(logout())
  await removeQORAuthToken()
}

/** Signs the user out and changes the backends from the next start on. */
export const changeEnvironment =
  (environment: string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    if (environment === getState().debugState.environment) return
    try {
      await dispatch(leaveEnvironment())
    } catch {
      warn('Couldn’t sign you out, so the environment hasn’t changed.')
      return
    }
    await dispatch(setEnvironment(environment))
    askForRestart()
  }
