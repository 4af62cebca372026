import { doesExist } from '@/util/values'
import type { VideoAnalytics } from '../analytics/videoAnalytics'
import type { VideoItem } from '../videoItem'
import type { AdConfig, Preroll } from './adConfig'
import { prerollAdTag } from './prerollAdTag'

interface PrerollOf {
  readonly adConfig?: AdConfig | undefined
  readonly analytics?: VideoAnalytics | undefined
  readonly audio?: boolean | undefined
  readonly disableAds?: boolean | undefined
  readonly live?: boolean | undefined
  readonly showLivePreroll?: boolean | undefined
  readonly staging?: boolean | undefined
  readonly video: VideoItem
}

/** Which ad could come before a video; whether one comes is for `getDueAd` to say. */
export const getPrerollAd = (of: PrerollOf): Preroll => {
  const { adConfig, audio, disableAds, live, showLivePreroll, staging, video } = of
  const { deeplinkAdTagUrl, ...ofPlayer } = adConfig?.preroll ?? {}
  if (deeplinkAdTagUrl) {
    return { config: { adTagUrl: deeplinkAdTagUrl }, overrideWithSenderFrequency: true }
  }
  const hasSettings = Boolean(adConfig?.preroll || video.preroll)
  if (!hasSettings || audio || video.tivora || (live && !showLivePreroll)) {
    return { config: { isActive: false } }
  }
  const settings = { ...ofPlayer, ...video.preroll }
  const partner = doesExist(video.campaignId) ? video.campaignId : settings.partner
  const adTagUrl = prerollAdTag({
    ...settings,
    contentUrl: video.webLink,
    displayMode: of.analytics?.displayMode,
    mcpID: video.mcpPlaybackId || video.mcpID,
    partner: partner || video.advertiserId,
    slot: settings.slot || (showLivePreroll ? 'driver' : undefined),
    staging,
    tags: video.tags,
    videoChannelTitle: video.category || video.seriesTitle,
    videoId: video.id,
  })
  const { adsRequestTimeout, bitrate, contentFirst, frequency } = settings
  return { config: { adTagUrl }, adsRequestTimeout, bitrate, contentFirst, disableAds, frequency }
}
