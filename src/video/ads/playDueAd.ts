import { playAd } from '@/platform/services/adPlayer'
import type { Preroll } from './adConfig'
import { ADS_FREQUENCY, shouldShowAd } from './adFrequency'

/** Plays the ad before a video if one is due. A failure costs the ad, never the video. */
export const playDueAd = async (preroll: Preroll, isStories = false): Promise<void> => {
  const { config, frequency = ADS_FREQUENCY, ...rules } = preroll
  const isDue = await shouldShowAd({ ...rules, adThreshold: frequency, isStories })
  if (!isDue || !config.adTagUrl) return
  await playAd(config.adTagUrl).catch(() => undefined)
}
