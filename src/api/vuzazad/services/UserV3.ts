/*
 * Starts and ends a device's push session and stores the device's settings, all with v3.
 */
import { endpoints } from './endpoint'

const { post, remove } = endpoints('v3')

interface DeviceOfUser {
  /** The push service's id of this device. */
  readonly deviceId: string
  readonly userId: string
}

interface DeviceSettings {
  readonly isLoggedIn: boolean
  readonly pushPlatformDeviceId: string
  readonly userId: string
  readonly userName: string
}

export const UserV3 = {
  signIn: post<DeviceOfUser & { readonly platform: string }>('users/sessions', {
    // A body empties the default query, so the session is sent once. `signOut` has no body, so its
    // ids go in the query.
    body: (session) => session,
  }),
  signOut: remove<DeviceOfUser>('users/sessions'),
  settings: post<DeviceSettings>('user/{userId}/settings', {
    // `userId` is left out because the path already holds it.
    body: ({ isLoggedIn, pushPlatformDeviceId, userName }) => ({
      isLoggedIn: String(isLoggedIn),
      pushPlatformDeviceId,
      userName,
    }),
  }),
}
