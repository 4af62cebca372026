import { getAdvertisingId as readId } from 'expo-tracking-transparency'
import { onAppStateChange } from '../system/appState'

export interface AdvertisingId {
  readonly advertisingId: string
  readonly isLimitAdTrackingEnabled: boolean
  /** "notDetermined", "restricted", "denied" or "authorized". */
  readonly trackingAuthStatus: string
}

// Reading the id blocks the app for a moment. The user can only change it in another app, so it is
// kept until they leave this one.
let known: AdvertisingId | undefined
onAppStateChange(() => {
  known = undefined
})

const read = (): AdvertisingId => {
  const advertisingId = readId()
  return {
    advertisingId: advertisingId ?? '',
    // Android returns no id if the user has switched it off.
    isLimitAdTrackingEnabled: advertisingId === null,
    trackingAuthStatus: 'authorized',
  }
}

/** The id by which advertisers recognise a device. Only call this with the user's consent. */
export const getAdvertisingId = async (): Promise<AdvertisingId | undefined> => {
  known ??= read()
  return known
}
