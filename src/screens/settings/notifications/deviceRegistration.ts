import { registerDevice } from '@/auth/pushRegistration'
import { PushNotifications } from '@/config/push/PushNotifications'
import type { AppThunk } from '@/store/types'

/** Registers this device for notifications to the user who is signed in now. */
export const registerThisDevice = (): AppThunk<Promise<void>> => (_dispatch, getState) =>
  // If this fails, the next call tries again.
  registerDevice(getState().userState.vuzazad).catch(() => undefined)

/**
 * Registers the device once the push service gives it an id, even if the screen that asks about
 * notifications has closed by then. "Not now" on that screen cancels this.
 */
export const followSubscription = (): AppThunk<Promise<void>> => (dispatch) =>
  PushNotifications.getDeviceStateAndAddSubscriptionObserver(({ userId }) => {
    dispatch(registerThisDevice())
    if (userId) PushNotifications.clearSubscriptionObservers()
  })
