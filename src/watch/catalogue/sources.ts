import { Live, type LiveApi } from '@/api/gateway/live/apis/LiveApi'
import { live } from '@/api/gateway/live/models'
import { authorizedRequest } from '@/auth/authorizedRequest'
import type { AuthToken } from '@/auth/authToken'
import { environmentConfig } from '@/config/environment/environmentConfig'
import { MINUTE } from '@/util/durations'
import { memoizeSuccess } from '@/util/memoize'
import { IdentityProviderGroups, IdentityProviders } from '../providers/identityProviders'
import { Synacor } from '../providers/Synacor'
import { mediaObjectsOf } from './mediaObjects'
import type { TimeWindow } from './windows'

// Each source holds its last answer for as long as it is asked the same, so that the many who load
// the catalogue cost few requests. What fails is forgotten.

type Query = Parameters<LiveApi['livestreamsGet']>[0]

const fetchStreams = async (source: string, authToken: AuthToken, query: Query) => {
  const page = await Live({ authToken }).livestreamsGet(query)
  if (!page) throw new Error(`${source} response empty`)
  return mediaObjectsOf(page)
}

const streams = (source: string, query: Query) =>
  memoizeSuccess((authToken: AuthToken, window: TimeWindow) =>
    fetchStreams(source, authToken, { ...query, ...window }),
  )

export const fetchGames = streams('fetchLiveStreamGames', { contentType: 'GAME' })
export const fetchPregameShows = streams('fetchLiveStreamPregames', { contentType: 'PREGAMESHOW' })
export const fetchPostgameShows = streams('fetchLiveStreamPostgames', {
  contentType: 'POSTGAMESHOW',
})
export const fetchNetworkShows = streams('fetchLiveStreamsQorNetwork', { networks: 'QORN' })

/** The whip-around channel's airings; they aren't held, since it may go on air at any moment. */
export const fetchBrivioAirings = (authToken: AuthToken, staging: boolean, window: TimeWindow) =>
  fetchStreams('fetchBrivio', authToken, {
    contentType: 'SPORTSNON-EVENT',
    networks: 'QORBX',
    showName: staging ? 'Sim - QOR Brivio' : 'QOR Brivio',
    ...window,
  })

/** The programme of the league's channel, which only these two environments have. */
export const fetchChannelShows = memoizeSuccess(
  async (authToken: AuthToken, staging: boolean, { endTime, startTime }: TimeWindow) => {
    const { qorApiPath } = environmentConfig[staging ? 'staging' : 'production']
    const query = `starttime=${startTime}&endtime=${endTime}`
    const reply = await authorizedRequest(authToken, `${qorApiPath}/live/v1/qorchannel?${query}`)
    return mediaObjectsOf(live.PageableCollectionFromJSON(await reply.json()))
  },
  undefined,
  MINUTE,
)

export const fetchProviders = memoizeSuccess(async (clientToken: AuthToken) => {
  const [identityProviderGroups, identityProviders] = await Promise.all([
    IdentityProviderGroups.getIdentityProviderGroups({ clientToken }),
    IdentityProviders.getIdentityProvider({ clientToken }),
  ])
  return { identityProviderGroups, identityProviders }
})

export const fetchPickerProviders = memoizeSuccess((authToken: AuthToken) =>
  Synacor.fetchPickerList({ authToken }),
)
