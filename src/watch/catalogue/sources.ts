import { Live, type LiveApi } from '@/api/gateway/live/apis/LiveApi'
import { live } from '@/api/gateway/live/models'
import { HostNetworkEnum, LiveStreamContentTypes } from '@/api/gateway/live/streamConstants'
import { authorizedRequest } from '@/auth/authorizedRequest'
import type { AuthToken } from '@/auth/authToken'
import { environmentConfig } from '@/config/environment/environmentConfig'
import { MINUTE } from '@/util/durations'
import { memoizeSuccess } from '@/util/memoize'
import {
  IdentityProviderGroups,
  IdentityProviders,
} from '../tvProviders/services/identityProviders'
import { Synacor } from '../tvProviders/services/Synacor'
import { mediaObjectsOf } from './mediaObjects'
import { currentBrivioAiring } from './shows'
import { aroundGameDay, type TimeWindow } from './windows'

export type StreamQuery = Parameters<LiveApi['livestreamsGet']>[0]

/** All streams that match; rejects when the service doesn't tell. */
export const askForStreams = async (authToken: AuthToken, query: StreamQuery) => {
  const page = await Live({ authToken }).livestreamsGet(query)
  if (!page) throw new Error('The live-stream service has answered with nothing')
  return mediaObjectsOf(page)
}

/** How the whip-around channel is asked for. */
export const brivioQuery = (staging: boolean) => ({
  contentType: LiveStreamContentTypes.SPORTSNONEVENT,
  networks: HostNetworkEnum.QORBX,
  showName: staging ? 'Sim - QOR Brivio' : 'QOR Brivio',
})

/** The whip-around channel's airing. It isn't held, since it may go on air at any moment. */
export const fetchBrivioAiring = async (authToken: AuthToken, staging: boolean, now: number) => {
  const query = { ...brivioQuery(staging), ...aroundGameDay(Date.now()) }
  return currentBrivioAiring(await askForStreams(authToken, query), now)
}

/** The programme of the league's channel, which only these two environments have. */
export const askForChannelShows = async (
  authToken: AuthToken,
  staging: boolean,
  { endTime, startTime }: TimeWindow,
) => {
  const { qorApiPath } = environmentConfig[staging ? 'staging' : 'production']
  const query = `starttime=${startTime}&endtime=${endTime}`
  const reply = await authorizedRequest(authToken, `${qorApiPath}/live/v1/qorchannel?${query}`)
  return mediaObjectsOf(live.PageableCollectionFromJSON(await reply.json()))
}

/** With whom users can sign in, and for what. */
export const fetchIdentityProvidersData = async (clientToken: AuthToken) => {
  const [identityProviderGroups, identityProviders] = await Promise.all([
    IdentityProviderGroups.getIdentityProviderGroups({ clientToken }),
    IdentityProviders.getIdentityProvider({ clientToken }),
  ])
  return { identityProviderGroups, identityProviders }
}

// Each of these holds its last answer for as long as it is asked the same, so that the many who
// load the catalogue cost few requests. What fails is forgotten.

const streams = (query: StreamQuery) =>
  memoizeSuccess((authToken: AuthToken, window: TimeWindow) =>
    askForStreams(authToken, { ...query, ...window }),
  )

const { GAME, POSTGAMESHOW, PREGAMESHOW, PREMIUMSPECIALEVENT, SPECIALEVENT } =
  LiveStreamContentTypes

export const fetchGames = streams({ contentType: GAME })
export const fetchPregameShows = streams({ contentType: PREGAMESHOW })
export const fetchPostgameShows = streams({ contentType: POSTGAMESHOW })
export const fetchSpecialEvents = streams({ contentType: SPECIALEVENT })
export const fetchPremiumSpecialEvents = streams({ contentType: PREMIUMSPECIALEVENT })
export const fetchNetworkShows = streams({ networks: HostNetworkEnum.QORN })
export const fetchChannelShows = memoizeSuccess(askForChannelShows, undefined, MINUTE)
export const fetchProviders = memoizeSuccess(fetchIdentityProvidersData)
export const fetchPickerProviders = memoizeSuccess((authToken: AuthToken) =>
  Synacor.fetchPickerList({ authToken }),
)
