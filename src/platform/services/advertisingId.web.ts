import type { AdvertisingId } from './advertisingId'

/** Browsers have no advertising id. Some televisions tell theirs, but there is no build for them. */
export const getAdvertisingId = async (): Promise<AdvertisingId | undefined> => undefined
