import { getGUID } from '@/auth/cachedGuid'
import type { Mvpd } from '@/auth/userRecords'
import { getAdvertisingId } from '@/platform/services/advertisingId'
import { deviceModel, deviceParts, osVersion, windowSize } from '@/platform/system/device'
import type { VideoItem } from '../videoItem'

interface MidrollOf {
  readonly autoplay: boolean
  readonly defaultMuted: boolean
  readonly userStateMvpd?: Mvpd | null | undefined
  readonly video: VideoItem
}

/** Whether the user lets advertisers follow him, as the ad service counts it. */
const TRACKING = new Map<string | undefined, number>([
  ['notDetermined', 0],
  ['restricted', 1],
  ['denied', 2],
])
const ALLOWED = 3

const describeDevice = async () => {
  const { brand, manufacturer } = await deviceParts()
  const parts = [manufacturer, brand, deviceModel, 'Android', osVersion]
  return parts.join('_').replace(/\W/g, '_')
}

const getShowName = ({ episodeTitle, title }: VideoItem) =>
  (episodeTitle || title || '')
    .replace(/[^A-Za-z0-9 ]/g, '')
    .replaceAll(' ', '_')
    .toLowerCase()

/** What the play service is told to choose the ads within a stream by. */
export const getMidrollAd = async ({ userStateMvpd, video, ...start }: MidrollOf) => {
  const [advertising, device] = await Promise.all([
    getAdvertisingId().catch(() => undefined),
    describeDevice().catch(() => ''),
  ])
  const isLimited = advertising?.isLimitAdTrackingEnabled
  const { msoId, name = '' } = userStateMvpd?.authentication ?? {}
  const { height, width } = windowSize()
  return {
    ...start,
    adCcpa: isLimited,
    adCoppa: false,
    advertisingId: advertising?.advertisingId,
    advertisingIdType: isLimited ? '' : 'google_advertising_id',
    device,
    encoder: video.mcpPlaybackId ?? null,
    idfv: getGUID(),
    isLimitAdTrackingEnabled: isLimited,
    mvpdProvider: (msoId || name).replace(/\s+/g, '_'),
    screenHeight: Math.ceil(height),
    screenWidth: Math.ceil(width),
    showName: getShowName(video),
    trackingAuthStatus: TRACKING.get(advertising?.trackingAuthStatus) ?? ALLOWED,
    userAgent: device,
  }
}

export type MidrollParameters = Awaited<ReturnType<typeof getMidrollAd>>
