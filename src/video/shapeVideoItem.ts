import { decimal, orElse, text, texts } from '@/util/conversions'
import { recordsOf, shapeRecord, whenSet } from '@/util/shapeRecord'
import type { VideoItem } from './videoItem'

/** A video as a list or a web page tells of it, which may hold more, and anything. */
export interface ListedVideo {
  readonly id?: unknown
  readonly imageSrc?: unknown
  readonly mcpID?: unknown
  readonly title?: unknown
  readonly url?: unknown
}

const textOrNone = orElse(text, undefined)

const tagsOf = (sent: unknown) =>
  recordsOf(sent).map(([, { personId, slug, teamId }]) => ({
    personId: textOrNone(personId),
    slug: textOrNone(slug),
    teamId: textOrNone(teamId),
  }))

const VIDEO = {
  advertiserId: whenSet(text),
  broadcastAiringType: whenSet(text),
  broadcastType: whenSet(text),
  callSign: whenSet(text),
  campaignId: whenSet(text),
  category: whenSet(text),
  contentType: whenSet(text),
  description: whenSet(text),
  duration: whenSet(decimal),
  durationSecs: whenSet(decimal),
  episodeTitle: whenSet(text),
  externalId: whenSet(text),
  gameCategory: whenSet(text),
  gameId: whenSet(text),
  hostNetwork: whenSet(text),
  id: whenSet(text),
  imageSrc: whenSet(text),
  mcpID: whenSet(text),
  mcpPlaybackId: whenSet(text),
  networks: whenSet(texts),
  outroStart: whenSet(decimal),
  pavixContentId: whenSet(text),
  posterImage: whenSet(text),
  preferredImage: whenSet(text),
  seriesTitle: whenSet(text),
  subType: whenSet(text),
  tags: whenSet(tagsOf),
  title: whenSet(text),
  url: whenSet(text),
  webLink: whenSet(text),
}

export const shapeVideoItem = (video: ListedVideo): VideoItem => shapeRecord(VIDEO, { ...video })
