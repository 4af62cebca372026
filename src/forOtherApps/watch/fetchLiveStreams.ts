/*
 * Searches for live streams and turns what it finds into channel schedules, the Brivio channel's
 * airing, and one combined list with the television providers. Searches by `StreamQuery` pass
 * through `fetchLiveStreams`, which copies only the parameters named in `SENT`. A failed stream
 * search becomes an empty list, so the schedule filters and the combined list still get an array
 * to work on.
 */
import { Live } from '@/api/gateway/live/apis/LiveApi'
import { HostNetworkEnum, LiveStreamContentTypes } from '@/api/gateway/live/streamConstants'
import type { AuthToken } from '@/auth/authToken'
import type { LiveStream } from '@/domain/liveVideo/types'
import { leagueNow } from '@/util/leagueTime'
import { filterChannelSchedule, filterNetworkSchedule } from '@/watch/catalogue/shows'
import {
  askForChannelShows,
  brivioQuery,
  fetchBrivioAiring,
  fetchIdentityProvidersData,
  findStreams,
  type StreamQuery,
} from '@/watch/catalogue/sources'
import {
  getLiveStreamDataStartAndEndTime,
  hoursAround,
  type TimeWindow,
} from '@/watch/catalogue/windows'
import { FORCE_BX_OBJECT } from './streamConstants'

interface Asked {
  readonly authToken: AuthToken
  readonly staging?: boolean
}

interface Query {
  readonly authToken: AuthToken
  readonly params: StreamQuery
}

/** All other parameters are left out. */
const SENT = [
  'callSign',
  'contentType',
  'endTime',
  'gameId',
  'limit',
  'mcpObjectId',
  'networks',
  'season',
  'seasonType',
  'showName',
  'startTime',
  'week',
] as const

/** Finds matching streams; [] if the search fails. Rejects if the app has no gateway. */
export const fetchLiveStreams = async ({ authToken, params }: Query) => {
  const api = Live({ authToken })
  // A name that `params` lacks stays in the query as a key with the value `undefined`. A new
  // parameter has no effect until its name is in `SENT`.
  const query = Object.fromEntries(SENT.map((name) => [name, params[name]]))
  return findStreams(api, query).catch((): LiveStream[] => [])
}

/** Like `fetchLiveStreams`, for the QOR Channel. */
export const fetchQORChannelStreams = ({
  authToken,
  params,
  staging = false,
}: Asked & { readonly params: TimeWindow }) =>
  askForChannelShows(authToken, staging, params).catch((): LiveStream[] => [])

/** The QOR Channel's current show and schedule. */
export const fetchQORChannelSchedule = async ({ authToken, staging = false }: Asked) => {
  const params = hoursAround(leagueNow(), -12, 24)
  return filterChannelSchedule({
    shows: await fetchQORChannelStreams({ authToken, params, staging }),
    staging,
  })
}

/** The QOR Network's current show and schedule. */
export const fetchNetworkSchedule = async ({ authToken }: Asked) => {
  const params = { networks: HostNetworkEnum.QORN, ...hoursAround(leagueNow(), -8, 24) }
  return filterNetworkSchedule({ authToken, shows: await fetchLiveStreams({ authToken, params }) })
}

interface Brivio extends Asked {
  readonly currentTime?: number
  /** Returns sample data, for developers on days without games. */
  readonly forceActiveBrivio?: boolean
}

/** The Brivio channel's current airing, if there is one. */
export const getBrivioMediaObject = async (asked: Brivio) => {
  const { authToken, currentTime = leagueNow(), forceActiveBrivio, staging = false } = asked
  // The sample needs no request, so the token, `staging` and the time play no part in it. A
  // failure of the real request is passed on to the caller.
  return forceActiveBrivio ? FORCE_BX_OBJECT : fetchBrivioAiring(authToken, staging, currentTime)
}

interface Wanted extends Asked {
  readonly gameId?: string
  readonly withIdentityProviders?: boolean
  readonly withNonGames?: boolean
  /**
   * This and `withPreGameShows` only matter if `withNonGames` is false, because that one already
   * includes both kinds of show.
   */
  readonly withPostGameShows?: boolean
  readonly withPreGameShows?: boolean
}

const MOST_AUDIO = 150
/**
 * Used if the providers aren't wanted or their request fails, so that the result has both fields
 * either way. Its arrays are shared between results and must not be changed.
 */
const NO_PROVIDERS = { identityProviderGroups: [], identityProviders: [] }

/**
 * The video and audio streams from yesterday to next week, and the television providers. `wanted`
 * can leave some of them out.
 */
export const fetchLiveStreamData = async (wanted: Wanted) => {
  const { authToken, gameId, staging = false } = wanted
  const { withIdentityProviders = true, withNonGames = true } = wanted
  const { withPostGameShows, withPreGameShows } = wanted
  const window = getLiveStreamDataStartAndEndTime()
  const types = LiveStreamContentTypes
  const ofGame = gameId ? { gameId } : {}
  // The order here is the order of `mediaObjects`. With `withNonGames: false` and
  // `withPreGameShows: true`, three queries are sent: games, pregame shows and audio. A `gameId`
  // narrows only games and audio.
  const queries: readonly (readonly [isWanted: boolean | undefined, StreamQuery])[] = [
    [true, { contentType: types.GAME, ...ofGame }],
    [withNonGames, { contentType: types.SPECIALEVENT }],
    [withNonGames, { contentType: types.PREMIUMSPECIALEVENT }],
    [withNonGames || withPreGameShows, { contentType: types.PREGAMESHOW }],
    [withNonGames || withPostGameShows, { contentType: types.POSTGAMESHOW }],
    [true, { contentType: types.AUDIO, limit: MOST_AUDIO, ...ofGame }],
    [withNonGames, brivioQuery(staging)],
  ]
  // `Promise.all` keeps the order of its input, so the providers must stay first. Queries that
  // aren't wanted add an empty list without a request.
  const [providers, ...found] = await Promise.all([
    withIdentityProviders
      ? fetchIdentityProvidersData(authToken).catch(() => NO_PROVIDERS)
      : NO_PROVIDERS,
    ...queries.map(([isWanted, query]) =>
      isWanted ? fetchLiveStreams({ authToken, params: { ...query, ...window } }) : [],
    ),
  ])
  return { ...providers, mediaObjects: found.flat() }
}
