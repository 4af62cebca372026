import { registerDevice } from '@/auth/pushRegistration'
import { PushNotifications } from '@/config/push/PushNotifications'
import type { AppThunk } from '@/store/types'

/** Offers this device to the league, for whoever is signed in by then. */
export const registerThisDevice = (): AppThunk<Promise<void>> => (_dispatch, getState) =>
  // The league is offered the device again at the next start.
  registerDevice(getState().userState.vuzazad).catch(() => undefined)

/** Registers the device as soon as the push service knows it, which may take longer than a screen. */
export const followSubscription = (): AppThunk<Promise<void>> => (dispatch) =>
  PushNotifications.getDeviceStateAndAddSubscriptionObserver(({ userId }) => {
    dispatch(registerThisDevice())
    if (userId) PushNotifications.clearSubscriptionObservers()
  })
