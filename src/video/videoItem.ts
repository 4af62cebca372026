import type { PrerollSettings } from './ads/adConfig'
import type { DrawPicture } from './cards/cardLayouts'

type Text = string | null | undefined
type Count = number | null | undefined

/** An ad break in a stream, in seconds of the stream. */
export interface AdBreak {
  readonly adDuration: number
  readonly end: number
  readonly start: number
}

export interface CaptionTrack {
  readonly id: string
  readonly label: string
  readonly language: string
}

/** A person, team or subject of a video. */
export interface VideoTag {
  readonly personId?: Text
  readonly slug?: Text
  readonly teamId?: Text
}

/**
 * A video in a playlist. It can play if it has an `externalId`, a `url`, an `mcpID` or `tivora`.
 */
export interface VideoItem {
  readonly advertiserId?: Text
  /** Audio only. */
  readonly audio?: boolean | undefined
  readonly authorizations?: Readonly<Record<string, unknown>> | null | undefined
  /** "LIVE" while the video is live. */
  readonly broadcastAiringType?: Text
  readonly broadcastType?: Text
  readonly callSign?: Text
  readonly campaignId?: Text
  readonly category?: Text
  readonly connectionType?: Text
  readonly contentLocation?: Text
  readonly contentPosition?: Count
  readonly contentType?: Text
  /** Countries where the video is available. Default: all. */
  readonly countryCodes?: readonly string[] | null | undefined
  readonly description?: Text
  readonly dmaCodes?: readonly string[] | null | undefined
  readonly duration?: Count
  readonly durationSecs?: Count
  /** The id of the game in the video. */
  readonly eliasId?: Text
  readonly endTime?: Text
  readonly episodeTitle?: Text
  readonly externalId?: Text
  readonly gameCategory?: Text
  readonly gameId?: Text
  readonly hostNetwork?: Text
  readonly id?: Text
  readonly ids?: { readonly gameId?: Text; readonly playId?: Text } | null | undefined
  readonly imageSrc?: Text
  readonly mcpID?: Text
  readonly mcpObjectId?: Text
  readonly mcpPlaybackId?: Text
  readonly networkName?: Text
  readonly networks?: readonly string[] | null | undefined
  /** Called on a tap while the video plays inside a page. */
  readonly onInlinePress?: (() => void) | undefined
  /** Start of the credits, in seconds. */
  readonly outroStart?: Count
  readonly pavixContentId?: Text
  readonly playId?: Text
  readonly playIds?: readonly (number | string)[] | null | undefined
  readonly posterImage?: Text
  readonly preferredImage?: Text
  readonly preroll?: PrerollSettings | null | undefined
  /**
   * Draws the video's picture in the playlist from `renderThumbnailData`, in place of the image.
   */
  readonly renderThumbnailComponent?: DrawPicture | undefined
  readonly renderThumbnailData?: unknown
  readonly seriesTitle?: Text
  readonly showName?: Text
  readonly slug?: Text
  readonly startTime?: Text
  readonly subType?: Text
  readonly tags?: readonly VideoTag[] | null | undefined
  readonly title?: Text
  /** The video comes from the league's streaming service abroad. */
  readonly tivora?: boolean | undefined
  readonly type?: Text
  readonly url?: Text
  readonly videoSource?: Text
  readonly webLink?: Text
}

/** A video whose stream has been found. */
export interface ResolvedVideo extends VideoItem {
  readonly captions?: readonly CaptionTrack[] | undefined
  readonly gigyaUID?: Text
  readonly interstitialAdPositions?: readonly AdBreak[] | undefined
  readonly sessionId?: Text
  /** Where playback starts, in seconds of the stream. */
  readonly startFromInSec?: number | undefined
  /** Identifies the stream as in the playlist. The `url` can have changed since. */
  readonly stream?: string | undefined
}
