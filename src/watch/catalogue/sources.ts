/*
 * Fetches the data behind the watch catalogue: live streams by content type or network, the
 * channel schedule and the television providers. A stream request goes through `askForStreams`,
 * which makes an API client for the token, and `findStreams`, which turns the reply into media
 * objects. The channel schedule takes another path, with an authorized request to an address of
 * its environment. The exports at the end wrap such fetchers in `memoizeSuccess`, whereas the
 * Brivio airing is asked for anew on each call.
 */
import { Live, type LiveApi } from '@/api/gateway/live/apis/LiveApi'
import { live } from '@/api/gateway/live/models'
import { HostNetworkEnum, LiveStreamContentTypes } from '@/api/gateway/live/streamConstants'
import { authorizedRequest } from '@/auth/authorizedRequest'
import type { AuthToken } from '@/auth/authToken'
import { environmentConfig } from '@/config/environment/environmentConfig'
import { MINUTE } from '@/util/durations'
import { leagueNow } from '@/util/leagueTime'
import { memoizeSuccess } from '@/util/memoize'
import {
  IdentityProviderGroups,
  IdentityProviders,
} from '../tvProviders/services/identityProviders'
import { Synacor } from '../tvProviders/services/Synacor'
import { mediaObjectsOf } from './mediaObjects'
import { currentBrivioAiring } from './shows'
import { aroundGameDay, type TimeWindow } from './windows'

/**
 * Taken from the signature of the API method, so the queries here follow any change of the client.
 */
export type StreamQuery = Parameters<LiveApi['livestreamsGet']>[0]

/**
 * Takes the client as a parameter, so a caller can bring its own. An empty reply rejects instead
 * of passing as a page without streams.
 */
export const findStreams = async (api: LiveApi, query: StreamQuery) => {
  const page = await api.livestreamsGet(query)
  if (!page) throw new Error('The live-stream service sent an empty reply')
  return mediaObjectsOf(page)
}

/** Finds matching streams; rejects if the service fails. */
export const askForStreams = async (authToken: AuthToken, query: StreamQuery) =>
  findStreams(Live({ authToken }), query)

/** The query for the Brivio channel's airings. */
export const brivioQuery = (staging: boolean) => ({
  contentType: LiveStreamContentTypes.SPORTSNONEVENT,
  networks: HostNetworkEnum.QORBX,
  showName: staging ? 'Sim - QOR Brivio' : 'QOR Brivio',
})

/** The Brivio channel's current airing. It isn't cached, since it can start at any moment. */
export const fetchBrivioAiring = async (authToken: AuthToken, staging: boolean, now: number) => {
  // The search window comes from `leagueNow()`, while `now` only picks the current airing from the
  // results. The window spans two days, so the reply can also hold airings that are over or still
  // to come.
  const query = { ...brivioQuery(staging), ...aroundGameDay(leagueNow()) }
  return currentBrivioAiring(await askForStreams(authToken, query), now)
}

/** The QOR Channel's schedule, which exists only in staging and production. */
export const askForChannelShows = async (
  authToken: AuthToken,
  staging: boolean,
  { endTime, startTime }: TimeWindow,
) => {
  const { qorApiPath } = environmentConfig[staging ? 'staging' : 'production']
  // The windows built in `windows.ts` hold `toISOString()` texts, such as
  // 2025-10-05T17:00:00.000Z, whose characters may stand in a query without escaping.
  const query = `starttime=${startTime}&endtime=${endTime}`
  const reply = await authorizedRequest(authToken, `${qorApiPath}/live/v1/qorchannel?${query}`)
  return mediaObjectsOf(live.PageableCollectionFromJSON(await reply.json()))
}

/** The television providers, and the groups that they belong to. */
export const fetchIdentityProvidersData = async (clientToken: AuthToken) => {
  // Both requests run at once. If either fails, the whole call rejects, so a caller can't get
  // providers without the groups that `getIdentityProviders` needs to select them.
  const [identityProviderGroups, identityProviders] = await Promise.all([
    IdentityProviderGroups.getIdentityProviderGroups({ clientToken }),
    IdentityProviders.getIdentityProvider({ clientToken }),
  ])
  return { identityProviderGroups, identityProviders }
}

// The functions below cache their last successful result, because the catalogue is loaded often.

const streams = (query: StreamQuery) =>
  memoizeSuccess((authToken: AuthToken, window: TimeWindow) =>
    askForStreams(authToken, { ...query, ...window }),
  )

const { GAME, POSTGAMESHOW, PREGAMESHOW, PREMIUMSPECIALEVENT, SPECIALEVENT } =
  LiveStreamContentTypes

/**
 * Each call of `streams` wraps a new function around its fixed query, and the window's times are
 * added when that function is called.
 */
export const fetchGames = streams({ contentType: GAME })
export const fetchPregameShows = streams({ contentType: PREGAMESHOW })
export const fetchPostgameShows = streams({ contentType: POSTGAMESHOW })
export const fetchSpecialEvents = streams({ contentType: SPECIALEVENT })
export const fetchPremiumSpecialEvents = streams({ contentType: PREMIUMSPECIALEVENT })
/**
 * Names only a network and no content type, unlike the queries above.
 */
export const fetchNetworkShows = streams({ networks: HostNetworkEnum.QORN })
export const fetchChannelShows = memoizeSuccess(askForChannelShows, undefined, MINUTE)
export const fetchProviders = memoizeSuccess(fetchIdentityProvidersData)
export const fetchPickerProviders = memoizeSuccess((authToken: AuthToken) =>
  Synacor.fetchPickerList({ authToken }),
)
