/*
 * Decides whether a video may have an ad and, if so, merges the settings of player, video and
 * viewer into one request for `prerollAdTag`. An ad from the link that opened the app is returned
 * first and skips the other checks. Next come the cases without an ad, and then the merge, in
 * which a video's settings mostly win. The result also carries the rules on frequency and timing
 * that `findDueAd` reads.
 */
import { isTelevision, windowSize } from '@/platform/system/device'
import { doesExist } from '@/util/values'
import type { VideoAnalytics } from '../analytics/videoAnalytics'
import type { VideoItem, VideoTag } from '../videoItem'
import type { AdConfig, Preroll } from './adConfig'
import type { MidrollParameters } from './getMidrollAd'
import { prerollAdTag } from './prerollAdTag'

interface PrerollOf {
  readonly adConfig?: AdConfig | undefined
  readonly analytics?: VideoAnalytics | undefined
  readonly audio?: boolean | undefined
  readonly disableAds?: boolean | undefined
  /** The play service puts the ads into the stream. */
  readonly enableServersidePreroll?: boolean | undefined
  readonly live?: boolean | undefined
  /** Proves to the ad service that a person is watching. */
  readonly paln?: string | undefined
  readonly serverSideMidrollParams?: MidrollParameters | undefined
  /**
   * Allows an ad before a live video and, if the settings name no slot, sends 'driver' as the
   * slot.
   */
  readonly showLivePreroll?: boolean | undefined
  readonly staging?: boolean | undefined
  readonly userIPAddress?: string | undefined
  readonly video: VideoItem
}

/**
 * Gives `undefined` if the video has no tags. Tags without the id are left out, and so are those
 * with an empty slug, because `flatMap` drops the empty array.
 */
const slugsOf = (tags: VideoItem['tags'], about: 'personId' | 'teamId') =>
  tags?.filter((tag: VideoTag) => tag[about]).flatMap(({ slug }) => slug || [])

/** The ad that could come before a video; `shouldShowAd` decides whether it does. */
export const getPrerollAd = (of: PrerollOf): Preroll => {
  const { adConfig, audio, disableAds, live, showLivePreroll, staging, video } = of
  const { deeplinkAdTagUrl, ...ofPlayer } = adConfig?.preroll ?? {}
  // Must come before the checks below, or the link's ad would be lost for live and audio videos.
  if (deeplinkAdTagUrl) {
    return { config: { adTagUrl: deeplinkAdTagUrl }, overrideWithSenderFrequency: true }
  }
  const hasSettings = Boolean(adConfig?.preroll || video.preroll)
  // `isActive: false` makes `overrideIMAConfig` leave out the ad tag, even when an ad is due.
  if (!hasSettings || audio || video.tivora || (live && !showLivePreroll)) {
    return { config: { isActive: false } }
  }
  // Merged key by key: a player with `club` and `slot` and a video with just `slot` give the
  // player's club and the video's slot.
  const settings = { ...ofPlayer, ...video.preroll }
  // Both settings protect the user, so a video can switch them on, but not off.
  const either = (name: 'serveNonPersonalizedAds' | 'tagUserAsUnderTheAgeOfConsent') =>
    Boolean(ofPlayer[name] || video.preroll?.[name])
  // An existing campaign id wins over the partner setting even if it is empty; the advertiser then
  // fills in below, as it does when neither is set.
  const partner = doesExist(video.campaignId) ? video.campaignId : settings.partner
  const { height, width } = windowSize()
  const ofViewer = of.serverSideMidrollParams
  // The entries after the spread replace the merged settings, so the order matters. For `players`
  // and `teams` even an empty list in the settings keeps the video's tags from being used.
  const adTagUrl = prerollAdTag({
    ...settings,
    adCoppa: ofViewer?.adCoppa,
    advertisingId: ofViewer?.advertisingId,
    audio,
    autoplay: ofViewer?.autoplay,
    contentUrl: video.webLink,
    defaultMuted: ofViewer?.defaultMuted,
    displayMode: of.analytics?.displayMode,
    enableServersidePreroll: of.enableServersidePreroll,
    isLimitAdTrackingEnabled: ofViewer?.isLimitAdTrackingEnabled,
    isTelevision,
    mcpID: video.mcpPlaybackId || video.mcpID,
    paln: of.paln,
    partner: partner || video.advertiserId,
    players: settings.players ?? slugsOf(video.tags, 'personId'),
    screenHeight: height,
    screenWidth: width,
    serveNonPersonalizedAds: either('serveNonPersonalizedAds'),
    slot: settings.slot || (showLivePreroll ? 'driver' : undefined),
    staging,
    tags: video.tags,
    tagUserAsUnderTheAgeOfConsent: either('tagUserAsUnderTheAgeOfConsent'),
    teams: settings.teams ?? slugsOf(video.tags, 'teamId'),
    url: isTelevision ? video.webLink : settings.url,
    userIPAddress: of.userIPAddress,
    videoChannelTitle: video.category || video.seriesTitle,
    videoId: video.id,
  })
  const { adsRequestTimeout, bitrate, contentFirst, frequency } = settings
  // `isActive` is left open here, so `overrideIMAConfig` falls back on whether an ad is due.
  return { config: { adTagUrl }, adsRequestTimeout, bitrate, contentFirst, disableAds, frequency }
}
