/*
 * Builds the actions that load one player's details, posts, outlook, research and videos, and a
 * refresh that runs several of these loads together. Apart from the videos, each load fetches in
 * `call`, and `toPayload` then joins the reply with ids from the params, so that the store can
 * tell whose data arrived. Details are checked before that: a reply without the wanted player
 * throws, and the load fails. `refreshPlayerProfile` fetches nothing itself but dispatches the
 * other actions with the params it is given.
 */
import { readPlayerVideos, type VideoQuery } from '@/api/gateway/playerVideos'
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { i18nService } from '@/i18n/i18nService'
import { playerActions } from '@/store/actionTypes/player'
import { allWorked } from '@/store/allWorked'
import { asyncAction } from '@/store/asyncAction'
import { valueAt } from '@/util/shapeRecord'
import type { OfLeague } from '../services/endpoint'
import { League } from '../services/League'
import { Player } from '../services/Player'
import { PlayersV3 } from '../services/PlayersV3'
import { playerOperation, withMember } from './operation'

// Loads a player's profile. Lists of players are in playerLists.ts, adds and drops in
// playerMoves.ts.

export const purgeAll = () => ({ type: playerActions.PURGE_ALL })
export const purgePlayerDetails = (params: OfLeague & { readonly playerId: string }) => ({
  type: playerActions.PURGE_PLAYER_DETAILS,
  payload: { params },
})
export const addRecentlyComparedPlayers = (playerIds: readonly string[]) => ({
  type: playerActions.ADD_RECENTLY_COMPARED_PLAYERS,
  payload: { playerIds },
})

interface DetailsParams {
  readonly includePreviousSeason?: boolean | undefined
  /** Adds the player's points and team in this league. */
  readonly leagueId?: string | undefined
  readonly playerId: string
  readonly season?: string | undefined
  readonly week?: number | string | undefined
}

export const getPlayerDetails = asyncAction({
  types: playerOperation('GET_PLAYER_DETAILS'),
  withToken: false,
  // `leagueId` is split from `wanted`, so the general request goes out without it and only the
  // league request carries it.
  call: async ({ includePreviousSeason = false, leagueId, ...wanted }: DetailsParams) => {
    const { playerId } = wanted
    const params = { ...wanted, includePreviousSeason, includeAdvanced: true }
    // Both requests run at the same time, and one rejection fails the whole load, so a payload
    // never holds a general reply whose league request failed. Without a `leagueId`, the second
    // result is undefined.
    const [playerDetailsResponse, leaguePlayerDetailsResponse] = await Promise.all([
      Player.details(params),
      leagueId ? League.playerDetails({ ...params, leagueId }) : undefined,
    ])
    if (!valueAt(getCurrentSeasonOrFirstGame(playerDetailsResponse), 'players', playerId)) {
      throw new Error('playerDetails missing player')
    }
    // The league reply must hold the player twice: in the game's `players` and in the league's own
    // `players`. With `leagueId` '7' and `playerId` '5', the second path is leagues, 7, players,
    // 5.
    if (leagueId) {
      const game = getCurrentSeasonOrFirstGame(leaguePlayerDetailsResponse)
      if (!valueAt(game, 'players', playerId)) {
        throw new Error('leaguePlayerDetails missing game player')
      }
      if (!valueAt(game, 'leagues', leagueId, 'players', playerId)) {
        throw new Error('leaguePlayerDetails missing league player')
      }
    }
    return { playerDetailsResponse, leaguePlayerDetailsResponse }
  },
  toPayload: (replies, { leagueId, playerId, week }) => ({ ...replies, leagueId, playerId, week }),
  failure: 'silent',
})

interface OfPerson {
  /** The player's id in the real league's data, not in the game. */
  readonly qorGlobalEntityId: string
}

interface OfPlayer extends OfPerson {
  readonly playerId: string
}

export const getPlayersPosts = asyncAction({
  types: playerOperation('GET_PLAYERS_POSTS'),
  withToken: false,
  call: async ({
    platform,
    qorGlobalEntityId,
  }: OfPlayer & { readonly platform?: string | undefined }) => {
    // Spanish is the only language asked for by name; with 'en', for instance, `lang` is
    // undefined.
    const lang = i18nService.language() === 'es' ? 'es' : undefined
    return withMember('data', await PlayersV3.posts({ lang, platform, qorGlobalEntityId }))
  },
  toPayload: (response, { playerId }) => ({ playerId, response }),
})

export const getPlayerOutlook = asyncAction({
  types: playerOperation('GET_PLAYER_OUTLOOK'),
  withToken: false,
  // Only `qorGlobalEntityId` goes to the server; `playerId` is in the params just for the payload.
  call: async ({ qorGlobalEntityId }: OfPlayer) =>
    withMember('data', await PlayersV3.outlook({ qorGlobalEntityId })),
  toPayload: (response, { playerId }) => ({ playerId, response }),
})

export const getPlayerResearch = asyncAction({
  types: playerOperation('GET_PLAYER_RESEARCH'),
  withToken: false,
  call: async ({ qorGlobalEntityId }: OfPerson) =>
    withMember('data', await PlayersV3.knqResearch({ qorGlobalEntityId })),
  toPayload: (response, { qorGlobalEntityId }) => ({ qorGlobalEntityId, response }),
})

interface VideosParams extends Omit<VideoQuery, 'season' | 'seasonType'> {
  readonly season: number | string
}

export const getPlayerVideos = asyncAction({
  types: playerOperation('GET_PLAYER_VIDEOS'),
  // Callers may pass the season as text: '2025' becomes 2025. `season` and `seasonType` come after
  // the spread, so they win over members of the same name in `wanted`.
  call: ({ season, ...wanted }: VideosParams, { userToken }) =>
    readPlayerVideos({ ...wanted, season: Number(season), seasonType: 'REG' }, userToken),
  failure: 'silent',
})

interface ProfileParams {
  readonly detail: DetailsParams | null | undefined
  /** The player's details in another season. */
  readonly gameLogs?: DetailsParams | null | undefined
  readonly socialMediaPosts?: Parameters<typeof getPlayersPosts>[0] | null | undefined
  readonly videos?: VideosParams | null | undefined
}

/**
 * Loads the player's details again and, if wanted, posts, videos and another season's games. Each
 * load reports its own result.
 */
export const refreshPlayerProfile = asyncAction({
  types: playerOperation('REFRESH_PLAYER_PROFILE'),
  withToken: false,
  call: async ({ detail, gameLogs, socialMediaPosts, videos }: ProfileParams, { dispatch }) => {
    // This throws before anything is dispatched, so without `detail` the optional loads don't run
    // either.
    if (!detail) throw new Error('No player to refresh')
    // `!gameLogs ||` gives true when there is nothing to load, so a skipped load counts as one
    // that worked. The loads start together; none waits for another.
    return allWorked([
      dispatch(getPlayerDetails(detail)),
      !gameLogs || dispatch(getPlayerDetails(gameLogs)),
      !socialMediaPosts || dispatch(getPlayersPosts(socialMediaPosts)),
      !videos || dispatch(getPlayerVideos(videos)),
    ])
  },
  toPayload: () => undefined,
  isWhole: (hasAll) => hasAll,
  failure: 'silent',
})
