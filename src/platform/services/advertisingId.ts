export interface AdvertisingId {
  readonly advertisingId: string
  readonly isLimitAdTrackingEnabled: boolean
  /** "notDetermined", "restricted", "denied" or "authorized". */
  readonly trackingAuthStatus: string
}

/** By what advertisers know a device again. Our builds don't ask the system for it. */
export const getAdvertisingId = async (): Promise<AdvertisingId | undefined> => undefined
