import { registerDevice } from '@/auth/pushRegistration'
import { PushNotifications } from '@/config/push/PushNotifications'
import type { AppThunk } from '@/store/types'

/** Registers this device for notifications to the user who is signed in now. */
export const registerThisDevice = (): AppThunk<Promise<void>> => (_dispatch, getState) =>
  // If this fails, the next start tries again.
  registerDevice(getState().userState.vuzazad).catch(() => undefined)

/** Registers the device when the push service has its id, even if the screen has closed by then. */
export const followSubscription = (): AppThunk<Promise<void>> => (dispatch) =>
  PushNotifications.getDeviceStateAndAddSubscriptionObserver(({ userId }) => {
    dispatch(registerThisDevice())
    if (userId) PushNotifications.clearSubscriptionObservers()
  })
