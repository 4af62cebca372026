/*
 * Translates a video and its `metadata` into the fields that Adobe, Comscore and Conviva expect.
 * The three builders take the same `MeasuredVideo`, don't change it and don't depend on one
 * another. They differ in how they treat a missing value: Adobe's copied fields stay undefined,
 * Comscore gets empty text or a length of 0, and Conviva mostly gets the word in `MISSING`.
 */
import { textsOrNone } from '@/util/conversions'
import { isRecord } from '@/util/values'
import { STREAM_TYPE } from '../broadcast'
import type { Data } from '../engines/engine'
import type { ResolvedVideo } from '../videoItem'

/** A video for the measuring services; `metadata` comes from `prepHeartbeat`. */
export interface MeasuredVideo {
  readonly currentVideo: ResolvedVideo
  readonly live?: boolean | undefined
  readonly metadata: Data
  readonly retry?: boolean | undefined
  readonly retryCount?: number | undefined
}

export const ADOBE_CORE_FIELDS = {
  MEDIA_CONTENT_TYPE: 'media.contentType',
  MEDIA_ID: 'media.id',
  MEDIA_NAME: 'media.name',
  VISITOR_MARKETING_CLOUD_USER_ID: 'visitor.marketingCloudUserId',
} as const

export const CONVIVA_CORE_FIELDS = {
  APPLICATION_NAME: 'c3.player.name',
  APPLICATION_VERSION: 'c3.app.version',
  ASSET_NAME: 'Conviva.assetName',
  DEFAULT_RESOURCE: 'Conviva.defaultResource',
  VIEWER_ID: 'Conviva.viewerId',
} as const

// These fields have the same name in `metadata` and at the service.
const ADOBE_FIELDS = [
  ...['autoPlay', 'broadcastAiringType', 'callsign', 'connectionType', 'contentLocation'],
  ...['contentPosition', 'dma', 'dmaTeams', 'favoritePlayers', 'friendlyName', 'gameCategory'],
  ...['game_id', 'gigyaUID', 'gigyaFavoriteTeam', 'hashedEmail', 'hostNetwork'],
  ...['identityProvider', 'isAudio', 'isPersistent', 'isVertical', 'mvpdId', 'network', 'networks'],
  ...['optimizedFor', 'playId', 'seriesName', 'show_name', 'showType', 'siteName'],
  ...['videoPageName', 'videoSiteSection', 'videoSource', 'vodOrLive'],
]

/** Sent only if they have a value. */
const CONVIVA_FIELDS = [
  ...['contentLocation', 'contentPosition', 'encoding_type', 'friendlyName', 'gigyaUID'],
  ...['identityProvider', 'videoPageName'],
]

/**
 * Copies the fields of the same name first, then adds those that need another name or a fallback.
 * A field missing from `metadata` is still present as a key, with the value undefined.
 */
export const buildAdobeMetadata = ({ currentVideo, metadata }: MeasuredVideo) => {
  const { id, mcpID, mcpPlaybackId } = currentVideo
  // One id serves as `mcpID`, `show_id` and the media id, so the custom and the core fields name
  // the same video. Empty texts are skipped as well, because of `||`.
  const mediaId = metadata.showid || mcpID || mcpPlaybackId || id
  return {
    customMetadata: {
      ...Object.fromEntries(ADOBE_FIELDS.map((name) => [name, metadata[name]])),
      encoderID: mcpPlaybackId ?? '',
      mcpID: mediaId,
      show_id: mediaId,
      visitorMID: metadata.mid,
    },
    params: {
      [ADOBE_CORE_FIELDS.MEDIA_CONTENT_TYPE]: metadata.vodOrLive,
      [ADOBE_CORE_FIELDS.MEDIA_ID]: mediaId,
      [ADOBE_CORE_FIELDS.MEDIA_NAME]: metadata.friendlyName,
      [ADOBE_CORE_FIELDS.VISITOR_MARKETING_CLOUD_USER_ID]: metadata.mid,
    },
  }
}

/**
 * In seconds. `LIVE_LENGTH` is reported for every live stream; videos over `LONG` count as long.
 */
const LIVE_LENGTH = 24 * 60 * 60
const LONG = 600

/**
 * The limit itself still counts as short: 600 seconds give 'shortFormOnDemand', 601 give
 * 'longFormOnDemand'. An unknown length arrives as 0 and so counts as short too. For a live stream
 * the length plays no part.
 */
const getMediaType = (length: number, isLive: boolean | undefined) => {
  if (isLive) return 'live'
  return length > LONG ? 'longFormOnDemand' : 'shortFormOnDemand'
}

/**
 * `isAudio` is text in `metadata`, so it is compared with 'true'; as a plain condition, the text
 * 'false' would count as true.
 */
export const buildComscoreMetadata = (video: MeasuredVideo, c3: string | undefined) => {
  const { currentVideo, live, metadata } = video
  // Stays in seconds, because `getMediaType` compares it with `LONG`. Only the returned `length`
  // is in milliseconds: a live stream gives 86,400 * 1000 = 86,400,000.
  const length = live ? LIVE_LENGTH : (currentVideo.durationSecs ?? 0)
  const name = metadata.friendlyName || ''
  return {
    c3,
    classifyAsAudioStream: metadata.isAudio === 'true',
    customLabels: {},
    episodeTitle: name,
    genreName: 'Sports',
    length: length * 1000,
    mediaType: getMediaType(length, live),
    programTitle: name,
    publisherName: 'QOR',
    stationTitle: 'QOR',
    uniqueId: metadata.showid || currentVideo.mcpID || currentVideo.mcpPlaybackId || '',
  }
}

/**
 * Conviva wants text instead of a stream type. A type that isn't listed here finds nothing, and is
 * then reported as `MISSING` and not as 'false'.
 */
const IS_LIVE = new Map<unknown, string>([
  [STREAM_TYPE.LINEAR, 'true'],
  [STREAM_TYPE.LIVE, 'true'],
  [STREAM_TYPE.VOD, 'false'],
])

const MISSING = 'NA'

/** Some streams have this word as the value of the field `hostNetwork`. */
const UNNAMED_NETWORK = 'hostNetwork'

/**
 * Accepts a list or a single value. A list is joined with commas and put in capitals, so 'a' and
 * 'b' become 'A,B'. If that gives no text, the value itself is turned into text; null and
 * undefined become empty there and end as `MISSING`.
 */
const listed = (networks: unknown) =>
  (textsOrNone(networks).join(',') || String(networks ?? '')).toUpperCase() || MISSING

interface ConvivaViewer {
  /**
   * Reported as empty text if it is undefined.
   */
  readonly deviceId: string | undefined
  /**
   * If true, the field `isLive` is left out altogether, not sent as 'false'.
   */
  readonly hidesLive: boolean
  readonly platform: string | undefined
}

/**
 * Empty values of `CONVIVA_FIELDS` become undefined here, while most of the fields below fall back
 * to `MISSING`. A game id of the video itself wins over the one in `metadata`.
 */
export const buildConvivaMetadata = (video: MeasuredVideo, viewer: ConvivaViewer) => {
  const { currentVideo, metadata, retry, retryCount } = video
  const { hostNetwork, id, ids, mcpID, mcpPlaybackId, title } = currentVideo
  return {
    ...Object.fromEntries(CONVIVA_FIELDS.map((name) => [name, metadata[name] || undefined])),
    [CONVIVA_CORE_FIELDS.ASSET_NAME]: metadata.friendlyName || title || '',
    [CONVIVA_CORE_FIELDS.VIEWER_ID]: viewer.deviceId ?? '',
    connectionType: metadata.connectionType || MISSING,
    game_id: (isRecord(ids) && ids.gameId) || metadata.game_id,
    hostNetwork: (hostNetwork !== UNNAMED_NETWORK && hostNetwork) || MISSING,
    isAudio: String(metadata.isAudio === 'true'),
    ...(!viewer.hidesLive && { isLive: IS_LIVE.get(metadata.vodOrLive) ?? MISSING }),
    mcpID: mcpID || id || MISSING,
    networks: listed(metadata.networks),
    pavixContentID: metadata.pavixContentID || MISSING,
    platform: viewer.platform ?? '',
    playback_id: mcpPlaybackId || MISSING,
    retry: String(Boolean(retry)),
    retryCount: String(Boolean(retryCount)),
    show_name: metadata.show_name || MISSING,
  }
}
