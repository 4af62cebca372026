/*
 * Finds the streams that are on the air and shapes them into tiles. The token is awaited first, as
 * `fetchLiveStreams` takes it; the events are then filtered and shaped in the order they came.
 */
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { leagueNow } from '@/util/leagueTime'
import { hoursAround } from '@/watch/catalogue/windows'
import { isOnAir } from '@/watch/onAir'
import { fetchLiveStreams } from './fetchLiveStreams'
import { type LiveGameStream, shapeEventToStream, type TileOptions } from './liveGameStream'

interface Wanted extends TileOptions {
  readonly contentType?: string
  readonly networks?: string
  readonly showName?: string
}

/** The live streams of a content type, network or show, as tiles for a player. */
export const fetchMultipleLiveStreams = async ({
  contentType,
  networks,
  showName,
  ...options
}: Wanted): Promise<LiveGameStream[]> => {
  // One moment serves both the request and the filter, so they can't disagree.
  const now = leagueNow()
  const params = { contentType, networks, showName, ...hoursAround(now, -8, 24) }
  const authToken = await QORAPIConfig.getAuthToken()
  const events = await fetchLiveStreams({ authToken, params })
  return events
    .filter((event) => isOnAir(event, now))
    .map((event) => shapeEventToStream(event, options))
}

/**
 * Takes the first live stream, or null if there is none.
 */
export const fetchLiveStreamByNameAndNetwork = async (wanted: Wanted) =>
  (await fetchMultipleLiveStreams(wanted))[0] ?? null
