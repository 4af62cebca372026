import { getAdvertisingId as readId } from 'expo-tracking-transparency'
import { onAppStateChange } from '../system/appState'

export interface AdvertisingId {
  readonly advertisingId: string
  readonly isLimitAdTrackingEnabled: boolean
  /** "notDetermined", "restricted", "denied" or "authorized". */
  readonly trackingAuthStatus: string
}

// The app stands still until the system has answered, and its user can change the answer only
// while he is elsewhere: so it is asked once for as long as the app is in front.
let known: AdvertisingId | undefined
onAppStateChange(() => {
  known = undefined
})

const read = (): AdvertisingId => {
  const advertisingId = readId()
  return {
    advertisingId: advertisingId ?? '',
    // Android keeps the id of whoever has switched it off to itself.
    isLimitAdTrackingEnabled: advertisingId === null,
    trackingAuthStatus: 'authorized',
  }
}

/** By what advertisers know a device again. Ask only with the user's consent. */
export const getAdvertisingId = async (): Promise<AdvertisingId | undefined> => {
  known ??= read()
  return known
}
