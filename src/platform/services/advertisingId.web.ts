import type { AdvertisingId } from './advertisingId'

/** Browsers have no advertising id. */
export const getAdvertisingId = async (): Promise<AdvertisingId | undefined> => undefined
