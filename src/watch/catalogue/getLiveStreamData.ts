import { accessOf } from '@/api/realLeague/footballData'
import { environmentConfig, environmentOf } from '@/config/environment/environmentConfig'
import type { LiveVideoData } from '@/domain/liveVideo/types'
import { liveVideoActions } from '@/store/actionTypes/liveVideo'
import { asyncAction } from '@/store/asyncAction'
import { operationTypes } from '@/util/actionTypes'
import { doesExist } from '@/util/values'
import { currentBrivioAiring, currentChannelShow, currentNetworkShow } from './shows'
import {
  fetchBrivioAirings,
  fetchChannelShows,
  fetchGames,
  fetchNetworkShows,
  fetchPickerProviders,
  fetchPostgameShows,
  fetchPregameShows,
  fetchProviders,
} from './sources'
import { aroundGameDay, daysFrom, hoursAround } from './windows'

const isStaging = (environment: string) =>
  environmentOf(environment).qorApiPath === environmentConfig.staging.qorApiPath

const loadCatalogue = asyncAction({
  types: operationTypes(liveVideoActions, 'GET_LIVE_STREAM_DATA'),
  call: async (_, { getState, userToken }): Promise<LiveVideoData> => {
    const access = accessOf(userToken)
    const now = Date.now()
    const staging = isStaging(getState().debugState.environment)
    const aroundNow = hoursAround(now, -6, 6)
    const [providers, games, channel, pregame, postgame, network, brivio, synacorProviders] =
      await Promise.all([
        fetchProviders(access),
        fetchGames(access, daysFrom(now, 8)),
        // The channels and the picker are missed least: the rest can be watched without them.
        fetchChannelShows(access, staging, hoursAround(now, -12, 24)).catch(() => []),
        fetchPregameShows(access, aroundNow),
        fetchPostgameShows(access, aroundNow),
        fetchNetworkShows(access, hoursAround(now, -8, 24)).catch(() => []),
        fetchBrivioAirings(access, staging, aroundGameDay(now)),
        fetchPickerProviders(access).catch(() => undefined),
      ])
    const liveStreams = [
      ...games,
      currentChannelShow(channel, now, staging),
      ...pregame,
      ...postgame,
      currentNetworkShow(network, now, userToken?.dmaCode),
      currentBrivioAiring(brivio, now),
    ]
    return { ...providers, liveStreams: liveStreams.filter(doesExist), synacorProviders }
  },
  toPayload: (catalogue) => catalogue,
})

/**
 * Loads what can be watched now and in the next days, and the television providers. It says whether
 * it worked; only the watch and the provider screens tell a failure.
 */
export const getLiveStreamData = () => loadCatalogue()
