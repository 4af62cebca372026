import { requestAd, type VideoAd } from '@/platform/services/adPlayer'
import type { Preroll } from './adConfig'
import { ADS_FREQUENCY, overrideIMAConfig, shouldShowAd } from './adFrequency'

/** The ad before a video, if one is due. If the request fails, the video plays without an ad. */
export const findDueAd = async (
  preroll: Preroll,
  isStories = false,
): Promise<VideoAd | undefined> => {
  const { adsRequestTimeout, bitrate, config, frequency = ADS_FREQUENCY, ...rules } = preroll
  const isDue = await shouldShowAd({ ...rules, adThreshold: frequency, isStories })
  const { adTagUrl, isActive } = overrideIMAConfig(config, isDue)
  if (!isDue || !isActive || !adTagUrl) return undefined
  return requestAd({ adsRequestTimeout, adTagUrl, bitrate }).catch(() => undefined)
}
