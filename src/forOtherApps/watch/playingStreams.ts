/*
 * Picks the streams that are on air now and makes tiles of them. Each kind of show has a test that
 * combines a mark on the stream, its content type or a flag, with `isStreamLive`; `pick` applies
 * such a test to a list and converts what is left. The Brivio channel has its own search, which
 * compares numbers and gives a single tile or null.
 */
import { LiveStreamContentTypes } from '@/api/gateway/live/streamConstants'
import { leagueNow } from '@/util/leagueTime'
import type { StreamRecord } from '@/watch/streams/streamRecord'
import { isInDateRange } from '../util/dateRanges'
import type { LiveGameStream, LiveStreamData } from './liveGameStream'
import { type NetworkOrder, sortStreamsByNetworks } from './streamOrder'

type Moment = Date | number

/** Whether a stream is live. The exact start and end don't count. */
export const isStreamLive = (
  stream: StreamRecord | undefined,
  currentDate: Moment = leagueNow(),
) => {
  // A missing stream is treated like one without times, and a stream that lacks its start or end
  // is never live.
  const { endTime, startTime } = stream ?? {}
  return Boolean(
    startTime && endTime && isInDateRange({ currentDate, endDate: endTime, startDate: startTime }),
  )
}

/**
 * If `date` is left out, `isStreamLive` receives `undefined` and falls back to the current league
 * time.
 */
type IsPlaying = (stream: StreamRecord, date?: Moment) => boolean

const { PREMIUMSPECIALEVENT, SPECIALEVENT } = LiveStreamContentTypes

export const isSpecialStreamPlaying: IsPlaying = (stream, date) =>
  stream.contentType === SPECIALEVENT && isStreamLive(stream, date)

export const isPremiumSpecialStreamPlaying: IsPlaying = (stream, date) =>
  stream.contentType === PREMIUMSPECIALEVENT && isStreamLive(stream, date)

export const isPreGameShowPlaying: IsPlaying = (stream, date) =>
  Boolean(stream.preGame) && isStreamLive(stream, date)

export const isPostGameShowPlaying: IsPlaying = (stream, date) =>
  Boolean(stream.postGame) && isStreamLive(stream, date)

const toTile = (id: string, stream: StreamRecord): LiveGameStream => ({
  game: null,
  id,
  stream,
  title: stream.title ?? '',
})

/**
 * The time is read once, so all streams of a list are judged at the same moment. The order of
 * `streams` is kept, which is why callers sort before they call this.
 */
const pick = (streams: readonly StreamRecord[], isPlaying: IsPlaying, now: Moment = leagueNow()) =>
  streams
    .filter((stream) => isPlaying(stream, now))
    .map((stream) => toTile(stream.pavixContentId ?? '', stream))

interface Streams {
  readonly liveStreamData: LiveStreamData
  readonly now?: Moment
}

interface PreGameShows extends Streams {
  /**
   * Leaving this out counts as false and gives an empty list.
   */
  readonly enablePreGameShows?: boolean
  readonly preGameShowsOrder?: NetworkOrder | undefined
}

/** Live shows before games, in the order of their networks. */
export const getPreGameShowStreams = (wanted: PreGameShows) => {
  const { enablePreGameShows, liveStreamData, now, preGameShowsOrder: sortOrder } = wanted
  if (!enablePreGameShows) return []
  const liveStreams = liveStreamData.streams
  return pick(sortStreamsByNetworks({ liveStreams, sortOrder }), isPreGameShowPlaying, now)
}

export const getPostGameShowStreams = ({
  enablePostGameShows,
  liveStreamData,
  now,
}: Streams & { readonly enablePostGameShows?: boolean }) =>
  enablePostGameShows ? pick(liveStreamData.streams, isPostGameShowPlaying, now) : []

/** Live events other than games, such as the draft. */
export const getSpecialStreams = ({
  enabledSpecialStreams,
  liveStreamData,
  now,
}: Streams & { readonly enabledSpecialStreams?: boolean }) =>
  enabledSpecialStreams ? pick(liveStreamData.streams, isSpecialStreamPlaying, now) : []

export const getPremiumSpecialStreams = ({ liveStreamData, now }: Streams) =>
  pick(liveStreamData.streams, isPremiumSpecialStreamPlaying, now)

interface BrivioTile {
  readonly brivioId: string
  readonly liveStreamData: LiveStreamData
}

/** The Brivio channel while it is live. The exact start counts, the exact end doesn't. */
export const getQORNetworkBrivioStream = ({ brivioId, liveStreamData }: BrivioTile) => {
  const now = leagueNow()
  // Times must be numbers in epoch ms here: date text becomes NaN, and each comparison with NaN is
  // false. With start 1000 and end 2000, the stream is found at 1000 and 1999 but not at 2000. The
  // first match wins.
  const stream = liveStreamData.streams.find(
    ({ brivio, endTime, startTime }) => brivio && Number(startTime) <= now && now < Number(endTime),
  )
  return stream ? toTile(brivioId, stream) : null
}
