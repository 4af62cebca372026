import type { PrerollSettings } from './ads/adConfig'
import type { DrawPicture } from './cards/cardLayouts'

type Text = string | null | undefined
type Count = number | null | undefined

/** A break for ads in a stream, in its own seconds. */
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

/** Whom or what a video is about. */
export interface VideoTag {
  readonly personId?: Text
  readonly slug?: Text
  readonly teamId?: Text
}

/** An entry of a playlist. To play it needs an `externalId`, a `url`, an `mcpID` or `tivora`. */
export interface VideoItem {
  readonly advertiserId?: Text
  /** There is nothing to see. */
  readonly audio?: boolean | undefined
  readonly authorizations?: Readonly<Record<string, unknown>> | null | undefined
  /** "LIVE" while it is on air. */
  readonly broadcastAiringType?: Text
  readonly broadcastType?: Text
  readonly callSign?: Text
  readonly campaignId?: Text
  readonly category?: Text
  readonly connectionType?: Text
  readonly contentLocation?: Text
  readonly contentPosition?: Count
  readonly contentType?: Text
  /** Where it is shown; everywhere when they are missing. */
  readonly countryCodes?: readonly string[] | null | undefined
  readonly description?: Text
  readonly dmaCodes?: readonly string[] | null | undefined
  readonly duration?: Count
  readonly durationSecs?: Count
  /** Of the game that it shows. */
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
  /** What a tap does while the video plays inside a page. */
  readonly onInlinePress?: (() => void) | undefined
  /** Where the credits begin, in seconds. */
  readonly outroStart?: Count
  readonly pavixContentId?: Text
  readonly playId?: Text
  readonly playIds?: readonly (number | string)[] | null | undefined
  readonly posterImage?: Text
  readonly preferredImage?: Text
  readonly preroll?: PrerollSettings | null | undefined
  /** Draws its picture in the playlist, from the data, in place of the image. */
  readonly renderThumbnailComponent?: DrawPicture | undefined
  readonly renderThumbnailData?: unknown
  readonly seriesTitle?: Text
  readonly showName?: Text
  readonly slug?: Text
  readonly startTime?: Text
  readonly subType?: Text
  readonly tags?: readonly VideoTag[] | null | undefined
  readonly title?: Text
  /** An item of the league's streaming product abroad. */
  readonly tivora?: boolean | undefined
  readonly type?: Text
  readonly url?: Text
  readonly videoSource?: Text
  readonly webLink?: Text
}

/** An entry whose stream has been found. */
export interface ResolvedVideo extends VideoItem {
  readonly captions?: readonly CaptionTrack[] | undefined
  readonly gigyaUID?: Text
  readonly interstitialAdPositions?: readonly AdBreak[] | undefined
  readonly sessionId?: Text
  /** Where the picture begins, in seconds. */
  readonly startFromInSec?: number | undefined
}
