// biome-ignore lint/correctness/useReactNativePlatformComponents: this is the Android form
import { PermissionsAndroid } from 'react-native'

/** What the system's question says. */
export interface LocationReason {
  readonly title: string
  readonly message: string
  readonly buttonPositive: string
}

const FINE_LOCATION = 'android.permission.ACCESS_FINE_LOCATION'

export const hasLocationPermission = (): Promise<boolean> => PermissionsAndroid.check(FINE_LOCATION)

export const askForLocation = async (reason: LocationReason): Promise<boolean> =>
  (await PermissionsAndroid.request(FINE_LOCATION, reason)) === 'granted'
