import { getCurrentSeasonOrFirstGame, withLeague } from '@/domain/replies/gamesEnvelope'
import { asyncAction } from '@/store/asyncAction'
import { valueAt } from '@/util/shapeRecord'
import type { ParamsOf } from '../services/endpoint'
import { League } from '../services/League'
import { Leagues } from '../services/Leagues'
import { PlayersV3 } from '../services/PlayersV3'
import { playerOperation, replyAlone, send } from './operation'

interface SearchParams extends Omit<ParamsOf<typeof League.players>, 'cacheBuster'> {
  readonly bustCache?: boolean | undefined
  /** For the search in "Compare Players", which has its own list. */
  readonly compare?: boolean | undefined
  /** Week of the players' games. Default: `selectedWeek`. Null if the list shows a past season. */
  readonly gamesWeek?: number | null | undefined
  /** By this key, the screen recognises its list in the store. */
  readonly listKey?: string | undefined
  readonly selectedWeek?: number | string | undefined
}

/** Loads a page of a league's player search. */
export const getPlayers = asyncAction({
  types: playerOperation('GET_PLAYERS'),
  call: async (params: SearchParams, { userToken }) => {
    const { bustCache, compare, gamesWeek, listKey, selectedWeek, ...search } = params
    const cacheBuster = bustCache ? Date.now() : undefined
    const reply = await League.players({ params: { ...search, cacheBuster }, userToken })
    return withLeague('players', search.leagueId, reply)
  },
  toPayload: (playersResponse, { compare, gamesWeek, leagueId, listKey, selectedWeek }) => ({
    compare,
    gamesWeek: gamesWeek === undefined ? selectedWeek : gamesWeek,
    leagueId,
    listKey,
    selectedWeek,
    playersResponse,
  }),
  failure: 'silent',
  newestOf: ({ compare }) => (compare ? 'the comparison' : 'the search'),
  isNextPage: ({ offset }) => Number(offset) > 0,
  ofLeague: 'load',
})

/** Loads all players with their ids in each backend. */
export const getPlayersV3 = asyncAction({
  types: playerOperation('GET_PLAYERS_V3'),
  withToken: false,
  call: () => PlayersV3.players({ includeLegacyIds: true }),
  toPayload: replyAlone,
  failure: 'silent',
  rejectsWith: 'error',
})

export const getLeaguePlayersV3 = asyncAction({
  types: playerOperation('GET_LEAGUE_PLAYERS_V3'),
  call: send(Leagues.players),
  failure: 'silent',
  rejectsWith: 'error',
})

/** Loads each position's top players in a statistic, for a league or the whole game. */
export const getTopPlayers = asyncAction({
  types: playerOperation('GET_TOP_PLAYERS'),
  withToken: false,
  call: async (params: ParamsOf<typeof League.topPlayers>) => {
    const reply = await League.topPlayers({ params })
    const game = getCurrentSeasonOrFirstGame(reply)
    if (game && (!params.leagueId || valueAt(game, 'leagues', params.leagueId))) return reply
    throw new Error('leagueTopPlayers missing data')
  },
  toPayload: (topPlayersResponse, params) => ({ params, topPlayersResponse }),
  failure: 'silent',
})
