/*
 * Turns a video and the viewer's settings into a playable stream or a refusal. A bare file address
 * is only checked for a DASH redirect. Otherwise the token, midroll parameters and ad nonce are
 * collected first, because the ad tag and the play service request are built from them. The access
 * address in the answer then leads either to a stitched stream with ads or to the plain one. The
 * ad session is the only state kept between calls, and each call that reaches the play service
 * replaces it.
 */
import type { AuthToken } from '@/auth/authToken'
import { AppEnvironments, appEnv } from '@/config/buildEnvironment'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import { findStreamAds } from '../ads/findStreamAds'
import { getMidrollAd } from '../ads/getMidrollAd'
import { getInterstitialAdPositions } from '../ads/interstitials'
import { PALConnector } from '../ads/PALConnector'
import type { PlayerConfig, ProgramMetadata } from '../engines/engine'
import { PlayToken } from '../services/PlayToken'
import type { ResolvedVideo, VideoItem } from '../videoItem'
import { findDashAddress } from './dashAddress'
import { isOnAir } from './playlist'
import type { Refusal } from './refusal'
import type { VideoPlayerProps } from './videoPlayerProps'

/** A video's stream, and the play service's data about it. */
export interface Stream {
  /**
   * Missing for a video with only a file address, because no token is requested for it.
   */
  readonly authToken?: AuthToken | undefined
  readonly currentVideo: ResolvedVideo
  readonly metadata?: ProgramMetadata | undefined
  /**
   * Missing and empty differ: VideoLoader keeps the previous settings if this is `undefined`, but
   * an empty object replaces them.
   */
  readonly playerConfig?: PlayerConfig | undefined
  /** Address of the file with the preview pictures. */
  readonly previews?: string | undefined
}

export type Viewer = Pick<
  VideoPlayerProps,
  | 'adConfig'
  | 'analytics'
  | 'audio'
  | 'autoplay'
  | 'disableAds'
  | 'enablePAL'
  | 'enableServersidePreroll'
  | 'forceDASH'
  | 'forceDev'
  | 'forceHLS'
  | 'getClientInfo'
  | 'live'
  | 'showLivePreroll'
  | 'staging'
> & { readonly isMuted: boolean }

const findPreviews = ({ thumbnails }: ProgramMetadata): string | undefined => {
  // `thumbnails` comes from the service unchecked, so anything but an array counts as no pictures,
  // and entries that aren't records are skipped.
  const found = (Array.isArray(thumbnails) ? thumbnails : []).find(
    (file) =>
      isRecord(file) &&
      file.role === 'preview-thumbnail' &&
      file.type === 'image/x-anv-pvwmatrix' &&
      textOrEmpty(file.url).includes('pvw-med.bif'),
  )
  return found?.url
}

/** "LIVE" while the program is live. The video itself may lack this field. */
const airingTypeOf = (program: ProgramMetadata) =>
  textOrEmpty(recordAt(program, 'event', 'custom_metadata_map').broadcastAiringType)

/** Finds a video's stream at the play service, with its ads. */
export class StreamFinder {
  /** Proves to the ad service that a person is watching. */
  adSession: PALConnector | undefined

  /** Rejects if the play service is unreachable. */
  async find(video: VideoItem, viewer: Viewer): Promise<Stream | { readonly refusal: Refusal }> {
    // A video with only a file address doesn't need the play service.
    if (video.url && !video.externalId && !video.mcpID) {
      return { currentVideo: { ...video, url: await findDashAddress(video.url) } }
    }
    const { adConfig, autoplay = true, enableServersidePreroll, isMuted } = viewer
    const userStateMvpd = viewer.getClientInfo?.().mvpd
    const hasOwnAds = viewer.live || enableServersidePreroll
    // VideoLoader reuses one finder for all its loads, so the last video's session must end here,
    // even if the new video needs none.
    this.adSession?.destroy()
    this.adSession = hasOwnAds && viewer.enablePAL ? new PALConnector() : undefined
    // These don't depend on each other, so they run at the same time. If one rejects, `find`
    // rejects too. Without an ad session, `nonce` is `undefined`.
    const [authToken, midrollParameters, nonce] = await Promise.all([
      QORAPIConfig.getAuthToken(),
      getMidrollAd({ autoplay, defaultMuted: isMuted, userStateMvpd, video }),
      this.adSession?.getNonce({ adConfig, adWillAutoPlay: autoplay, adWillPlayMuted: isMuted }),
    ])
    // Also true for a video that is on air although the viewer's `live` isn't set. The nonce below
    // still depends on `viewer.live` alone; other videos carry it only in the ad tag.
    const live = viewer.live || isOnAir(video)
    const serverSideMidrollParams = midrollParameters
    const adTagUrl = enableServersidePreroll
      ? await findStreamAds({ ...viewer, live, paln: nonce, serverSideMidrollParams, video })
      : undefined
    const asset = await PlayToken.getAsset({
      adTagUrl,
      authToken,
      dev: viewer.forceDev || appEnv() === AppEnvironments.Debug,
      forceDASH: viewer.forceDASH,
      forceHLS: viewer.forceHLS,
      live,
      midrollParameters,
      nonce: viewer.live ? nonce : undefined,
      userStateMvpd,
      video,
    })
    const { accessUrl, errorCode, errorReason: reason, init, message, metadata } = asset
    // A refusal without a code gets status 0. VideoLoader asks again only for statuses that aren't
    // below 500, so it takes 0 as a final answer.
    if (!accessUrl) return { refusal: { message, reason, status: Number(errorCode ?? 0) } }
    const program = metadata ?? {}
    // Positions and session exist only if an ad tag was sent. Without a stitched playlist, `url`
    // below falls back to the access address.
    const stitched = adTagUrl ? await getInterstitialAdPositions(accessUrl) : undefined
    return {
      authToken,
      currentVideo: {
        ...video,
        broadcastAiringType: video.broadcastAiringType || airingTypeOf(program),
        gigyaUID: authToken.uid,
        interstitialAdPositions: stitched?.interstitialAdPositions,
        sessionId: stitched?.sessionId,
        url: stitched?.masterM3u8 ?? (await findDashAddress(accessUrl)),
      },
      metadata: program,
      playerConfig: init ?? {},
      previews: findPreviews(program),
    }
  }
}
