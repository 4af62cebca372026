/*
 * Turns a video of unknown origin, whose fields can have any type, into the VideoItem that the
 * players work with. `shapeVideoItem` hands a copy to shapeRecord, which applies the converter
 * that the VIDEO table names for each field. Nested values have converters of their own, such as
 * `tagsOf` and `idsOf`.
 */
import { decimal, isTrue, orElse, record, text, texts, UNREADABLE } from '@/util/conversions'
import { recordAt, recordsOf, shapeRecord, whenSet } from '@/util/shapeRecord'
import { shapePreroll } from './ads/shapePreroll'
import type { DrawPicture } from './cards/cardLayouts'
import type { VideoItem } from './videoItem'

/** A video as received from a list or a web page, with fields of any type. */
export interface ListedVideo {
  /**
   * Names only some of the fields that can arrive; VIDEO decides which ones are converted.
   */
  readonly id?: unknown
  readonly imageSrc?: unknown
  readonly mcpID?: unknown
  readonly title?: unknown
  readonly url?: unknown
}

/**
 * For fields inside nested records: an unreadable one becomes undefined, and the rest of its tag
 * or ids is kept.
 */
const textOrNone = orElse(text, undefined)

const tagsOf = (sent: unknown) =>
  recordsOf(sent).map(([, { personId, slug, teamId }]) => ({
    personId: textOrNone(personId),
    slug: textOrNone(slug),
    teamId: textOrNone(teamId),
  }))

const idsOf = (sent: unknown) => {
  const { gameId, playId } = recordAt(sent)
  return { gameId: textOrNone(gameId), playId: textOrNone(playId) }
}

/** Lists inside the app can contain functions. Web pages can't send any. */
const isFunction = <Wanted>(sent: unknown): sent is Wanted => typeof sent === 'function'
/**
 * Any other value becomes UNREADABLE, so that nobody tries to call a string. The check can't see a
 * function's parameters or result, so these rest on the sender.
 */
const drawing = (sent: unknown) => (isFunction<DrawPicture>(sent) ? sent : UNREADABLE)
const handler = (sent: unknown) => (isFunction<() => void>(sent) ? sent : UNREADABLE)

/**
 * A new field of VideoItem needs its converter here. Times and lengths go through `decimal`
 * because later code calculates with them, as the watch history does when it divides by the
 * duration. `renderThumbnailData` passes through unchecked, so the function that draws with it has
 * to cope with its type.
 */
const VIDEO = {
  advertiserId: whenSet(text),
  audio: whenSet(isTrue),
  authorizations: whenSet(record),
  broadcastAiringType: whenSet(text),
  broadcastType: whenSet(text),
  callSign: whenSet(text),
  campaignId: whenSet(text),
  category: whenSet(text),
  connectionType: whenSet(text),
  contentLocation: whenSet(text),
  contentPosition: whenSet(decimal),
  contentType: whenSet(text),
  countryCodes: whenSet(texts),
  description: whenSet(text),
  dmaCodes: whenSet(texts),
  duration: whenSet(decimal),
  durationSecs: whenSet(decimal),
  eliasId: whenSet(text),
  episodeTitle: whenSet(text),
  externalId: whenSet(text),
  gameCategory: whenSet(text),
  gameId: whenSet(text),
  hostNetwork: whenSet(text),
  id: whenSet(text),
  ids: whenSet(idsOf),
  imageSrc: whenSet(text),
  mcpID: whenSet(text),
  mcpObjectId: whenSet(text),
  mcpPlaybackId: whenSet(text),
  networkName: whenSet(text),
  networks: whenSet(texts),
  onInlinePress: whenSet(handler),
  outroStart: whenSet(decimal),
  pavixContentId: whenSet(text),
  playId: whenSet(text),
  playIds: whenSet(texts),
  posterImage: whenSet(text),
  preferredImage: whenSet(text),
  preroll: whenSet(shapePreroll),
  renderThumbnailComponent: whenSet(drawing),
  renderThumbnailData: whenSet((sent) => sent),
  seriesTitle: whenSet(text),
  showName: whenSet(text),
  slug: whenSet(text),
  startTime: whenSet(text),
  subType: whenSet(text),
  tags: whenSet(tagsOf),
  title: whenSet(text),
  tivora: whenSet(isTrue),
  type: whenSet(text),
  url: whenSet(text),
  videoSource: whenSet(text),
  webLink: whenSet(text),
}

/**
 * The spread also copies fields that ListedVideo doesn't name, such as `subType`, and leaves the
 * sender's object untouched.
 */
export const shapeVideoItem = (video: ListedVideo): VideoItem => shapeRecord(VIDEO, { ...video })
