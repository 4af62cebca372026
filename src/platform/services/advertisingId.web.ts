import type { AdvertisingId } from './advertisingId'

/** Browsers have none. */
export const getAdvertisingId = async (): Promise<AdvertisingId | undefined> => undefined
