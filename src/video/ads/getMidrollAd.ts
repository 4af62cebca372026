/*
 * Gathers what the play service needs to choose ads within a stream: the user's tracking choice,
 * the device, the show and the television provider. The consent check comes first and decides
 * whether the device is asked for its advertising id. Failed lookups of the id or the device leave
 * a gap in the result instead of stopping playback.
 */
import { getGUID } from '@/auth/cachedGuid'
import type { Mvpd } from '@/auth/userRecords'
import { isSDKEnabled } from '@/config/consent/isSDKEnabled'
import { type AdvertisingId, getAdvertisingId } from '@/platform/services/advertisingId'
import { deviceModel, deviceParts, osVersion, windowSize } from '@/platform/system/device'
import type { VideoItem } from '../videoItem'

interface MidrollOf {
  readonly autoplay: boolean
  readonly defaultMuted: boolean
  readonly userStateMvpd?: Mvpd | null | undefined
  readonly video: VideoItem
}

/**
 * The place in this list is the number sent, so the order must not change.
 */
const TRACKING: readonly unknown[] = ['notDetermined', 'restricted', 'denied', 'authorized']

/** The ad service's number for the user's choice about tracking. */
export const convertTrackingAuthStatus = (status: string | undefined): number => {
  // 'denied' gives 2. A missing or unknown status gives 3, the same as 'authorized'.
  const place = TRACKING.indexOf(status)
  return place < 0 ? TRACKING.length - 1 : place
}

/** For users who refuse personalised ads; the device isn't even asked for its advertising id. */
const REFUSED: AdvertisingId = {
  advertisingId: '',
  isLimitAdTrackingEnabled: true,
  trackingAuthStatus: 'denied',
}

const findAdvertisingId = async () =>
  isSDKEnabled('googleAds') ? getAdvertisingId().catch(() => undefined) : REFUSED

/**
 * Each character other than a letter, digit or underscore becomes an underscore, so a model "Tab
 * 5" is sent as "Tab_5".
 */
const describeDevice = async () => {
  const { brand, manufacturer } = await deviceParts()
  const parts = [manufacturer, brand, deviceModel, 'Android', osVersion]
  return parts.join('_').replace(/\W/g, '_')
}

/**
 * An episode's title comes before the video's own. Punctuation goes first, then spaces become
 * underscores; without any title the name is empty.
 */
const getShowName = ({ episodeTitle, title }: VideoItem) =>
  (episodeTitle || title || '')
    .replace(/[^A-Za-z0-9 ]/g, '')
    .replaceAll(' ', '_')
    .toLowerCase()

/** The parameters by which the play service chooses the ads within a stream. */
export const getMidrollAd = async ({ userStateMvpd, video, ...start }: MidrollOf) => {
  // The two lookups run side by side. Each turns its own failure into a value, because one
  // rejection would make `Promise.all` reject as a whole.
  const [advertising, device] = await Promise.all([
    findAdvertisingId(),
    describeDevice().catch(() => ''),
  ])
  const isLimited = advertising?.isLimitAdTrackingEnabled
  const { msoId, name = '' } = userStateMvpd?.authentication ?? {}
  const { height, width } = windowSize()
  // The empty id in `REFUSED` becomes `undefined` here, so a refusal and an unknown id look alike
  // in `advertisingId`; `isLimitAdTrackingEnabled` tells them apart.
  return {
    ...start,
    adCcpa: isLimited,
    adCoppa: false,
    advertisingId: advertising?.advertisingId || undefined,
    advertisingIdType: isLimited ? '' : 'google_advertising_id',
    device,
    encoder: video.mcpPlaybackId ?? null,
    idfv: getGUID(),
    isLimitAdTrackingEnabled: isLimited,
    mvpdProvider: (msoId || name).replace(/\s+/g, '_'),
    screenHeight: Math.ceil(height),
    screenWidth: Math.ceil(width),
    showName: getShowName(video),
    trackingAuthStatus: convertTrackingAuthStatus(advertising?.trackingAuthStatus),
    userAgent: device,
  }
}

/**
 * Derived from the result, so `getPrerollAd` sees a change to these parameters at compile time.
 */
export type MidrollParameters = Awaited<ReturnType<typeof getMidrollAd>>
