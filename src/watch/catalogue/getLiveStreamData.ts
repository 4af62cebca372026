/*
 * Loads everything the watch screen needs in one go: games, shows, channels and television
 * providers. All requests run in parallel, then the replies are joined into one list of streams
 * with a fixed order. The first four fetches are required, and a failure of one fails the load;
 * the others fall back to nothing. Afterwards the two channels are reduced to their current or
 * next show.
 */
import { accessOf } from '@/api/realLeague/footballData'
import { environmentConfig, environmentOf } from '@/config/environment/environmentConfig'
import type { LiveVideoData } from '@/domain/liveVideo/types'
import { liveVideoActions } from '@/store/actionTypes/liveVideo'
import { asyncAction } from '@/store/asyncAction'
import { operationTypes } from '@/store/operationTypes'
import { leagueNow } from '@/util/leagueTime'
import { doesExist } from '@/util/values'
import { filterChannelSchedule, filterNetworkSchedule } from './shows'
import {
  fetchBrivioAiring,
  fetchChannelShows,
  fetchGames,
  fetchNetworkShows,
  fetchPickerProviders,
  fetchPostgameShows,
  fetchPregameShows,
  fetchPremiumSpecialEvents,
  fetchProviders,
  fetchSpecialEvents,
} from './sources'
import { daysFrom, hoursAround } from './windows'

/**
 * Compares API paths, not names, so an environment that shares staging's path counts as staging
 * too.
 */
const isStaging = (environment: string) =>
  environmentOf(environment).qorApiPath === environmentConfig.staging.qorApiPath

const loadCatalogue = asyncAction({
  types: operationTypes(liveVideoActions, 'GET_LIVE_STREAM_DATA'),
  call: async (_, { getState, userToken }): Promise<LiveVideoData> => {
    const access = accessOf(userToken)
    // Read once, so that the requested time windows and the choice of current shows refer to the
    // same moment.
    const now = leagueNow()
    const staging = isStaging(getState().debugState.environment)
    const aroundNow = hoursAround(now, -6, 6)
    // Results are matched by position: a fetch added or moved below needs the same change in both
    // destructurings.
    const [games, pregame, postgame, brivio, ...others] = await Promise.all([
      fetchGames(access, daysFrom(now, 8)),
      fetchPregameShows(access, aroundNow),
      fetchPostgameShows(access, aroundNow),
      fetchBrivioAiring(access, staging, now),
      // The rest is optional: a failure leaves it out.
      fetchChannelShows(access, staging, hoursAround(now, -12, 24)).catch(() => []),
      fetchNetworkShows(access, hoursAround(now, -8, 24)).catch(() => []),
      fetchSpecialEvents(access, aroundNow).catch(() => []),
      fetchPremiumSpecialEvents(access, aroundNow).catch(() => []),
      fetchProviders(access).catch(() => undefined),
      fetchPickerProviders(access).catch(() => undefined),
    ])
    // Follows the order of the optional fetches above.
    const [channel, network, events, premiumEvents, providers, synacorProviders] = others
    const liveStreams = [
      ...games,
      filterChannelSchedule({ now, shows: channel, staging }).currentShow,
      ...pregame,
      ...postgame,
      filterNetworkSchedule({ authToken: userToken, now, shows: network }).currentShow,
      brivio,
      ...events,
      ...premiumEvents,
    ]
    // Providers that failed to load leave their keys out altogether, so the store keeps the
    // earlier ones. `doesExist` removes the gaps left by a channel or Brivio without a show.
    return {
      ...providers,
      ...(synacorProviders && { synacorProviders }),
      liveStreams: liveStreams.filter(doesExist),
    }
  },
  toPayload: (catalogue) => catalogue,
})

/** Loads the streams of the next days and the television providers. Returns whether it worked. */
export const getLiveStreamData = () => loadCatalogue()
