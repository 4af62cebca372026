/*
 * Turns the gateway's replies into the app's live streams. `mediaObjectsOf` runs each item through
 * a table that pairs every field with a converter, so the rest of the app can rely on the types of
 * the fields.
 */
import type { live } from '@/api/gateway/live/models'
import type { RecordOf } from '@/api/gateway/recordTypes'
import type { LiveStream } from '@/domain/liveVideo/types'
import { decimal, record, text, texts } from '@/util/conversions'
import { shapeRecord, whenSet } from '@/util/shapeRecord'
import { doesExist } from '@/util/values'

/**
 * The service may send one language or several, and the result keeps that form.
 */
const languages = (sent: unknown) => (Array.isArray(sent) ? texts(sent) : text(sent))

/**
 * Start and end times stay text here and are parsed where they are used. `authorizations` is only
 * converted to a record; its nested rules are read by `mediaObjectAvailabilityOptions`.
 */
const MEDIA_OBJECT = {
  authorizations: whenSet(record),
  awayTeamId: whenSet(text),
  broadcastAiringType: whenSet(text),
  callSign: whenSet(text),
  contentType: whenSet(text),
  countryCodes: whenSet(texts),
  deliveryMethod: whenSet(text),
  description: whenSet(text),
  dmaCodes: whenSet(texts),
  duration: whenSet(decimal),
  endTime: whenSet(text),
  episodeTitle: whenSet(text),
  externalId: whenSet(text),
  gameCategory: whenSet(text),
  gameId: whenSet(text),
  gameTerritory: whenSet(text),
  hmaCodes: whenSet(texts),
  homeTeamId: whenSet(text),
  hostNetwork: whenSet(text),
  identityProviderGroupIds: whenSet(texts),
  intendedAudience: whenSet(text),
  language: whenSet(languages),
  mcpObjectId: whenSet(text),
  mcpPlaybackId: whenSet(text),
  networks: whenSet(texts),
  objectOwner: whenSet(record),
  originalAirDate: whenSet(text),
  originalNetwork: whenSet(text),
  preferredImage: whenSet(text),
  qorSeason: whenSet(decimal),
  qorSeasonType: whenSet(text),
  sponsorInfo: whenSet(record),
  startTime: whenSet(text),
  title: whenSet(text),
  tmsId: whenSet(text),
  week: whenSet(decimal),
}

/**
 * A missing reply, or one without items, becomes an empty list below.
 */
type Page = RecordOf<typeof live, 'PageableCollection'> | null | undefined

/** The streams in a reply. */
export const mediaObjectsOf = (page: Page): LiveStream[] =>
  (page?.items ?? []).filter(doesExist).map((item) => shapeRecord(MEDIA_OBJECT, { ...item }))
