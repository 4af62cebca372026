/*
 * Starts analytics first, then push notifications and casting, with ids that depend on the build
 * or on the chosen environment.
 */
import { AppEnvironments, appEnv } from '@/config/buildEnvironment'
import {
  getVizbeeId,
  oneSignalAppId,
  oneSignalDebugAppId,
  oneSignalInHouseAppId,
} from '@/config/environment/constants'
import { PushNotifications } from '@/config/push/PushNotifications'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { casting } from '@/platform/services/casting/casting'
import type { AppThunk } from '@/store/types'
import { initAnalytics } from './startUpAnalytics'

/**
 * Builds that aren't listed here use the in-house app's id.
 */
const PUSH_APPS = new Map<number, string>([
  [AppEnvironments.Store, oneSignalAppId],
  [AppEnvironments.Debug, oneSignalDebugAppId],
])

/** Starts analytics, push notifications and casting. */
export const startSdks = (): AppThunk => (dispatch, getState) => {
  const { environment } = getState().debugState
  dispatch(initAnalytics())
  PushNotifications.init(PUSH_APPS.get(appEnv()) ?? oneSignalInHouseAppId)
  casting.setup({
    appId: getVizbeeId(environment === 'staging'),
    // Requests the token when `getToken` is called, not during setup, so setup needn't wait for
    // it.
    getToken: async () => (await QORAPIConfig.getAuthToken()).accessToken,
  })
}
