import { textsOrNone } from '@/util/conversions'
import { valueAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import { reduceGetPlayers, reduceLeaguePlayer, reduceTopPlayers } from './leaguePlayerReplies'
import { reducePlayerPosts } from './playerPosts'
import { listOfRecords } from './playerRecords'
import { reduceGetPlayerDetails } from './playerReplies'
import {
  reduceDraftPlayers,
  reduceGlobalEntityIds,
  reducePlayersV3,
  reduceRestOfSeasonPoints,
} from './playerResources'
import type { TopPlayersQuery } from './selectors'
import type { PlayerState, Players, VuzazadPlayer } from './types'

// What the actions change in the slice, apart from its statuses. A payload without what it should
// bring changes nothing.

type Take<Payload> = (state: PlayerState, payload?: Payload) => PlayerState | null

/** Adds players and the ids that they go by elsewhere. */
const addPlayers = (state: PlayerState, players: Players): PlayerState => ({
  ...state,
  players: { ...state.players, ...players },
  globalEntityIds: reduceGlobalEntityIds({
    players,
    previousGlobalEntityIds: state.globalEntityIds,
  }),
})

interface OfReply {
  readonly leagueId?: string
  readonly leaguePlayerDetailsResponse?: unknown
  readonly week?: number | string | null
}

const takePlayersOf = (state: PlayerState, response: unknown, of: OfReply): PlayerState => {
  const { playerId, players } = reduceGetPlayerDetails({
    ...of,
    previousPlayers: state.players,
    response,
  })
  return { ...addPlayers(state, players), playerId }
}

export const takeDetails: Take<OfReply & { readonly playerDetailsResponse?: unknown }> = (
  state,
  { playerDetailsResponse, ...of } = {},
) => (playerDetailsResponse ? takePlayersOf(state, playerDetailsResponse, of) : null)

/** The players in a reply of another area, so that every screen knows whom it shows. */
export const takeForeign: Take<{ readonly params?: OfReply; readonly response?: unknown }> = (
  state,
  { params, response } = {},
) => {
  if (!params || !response) return null
  const { leagueId, week } = params
  return takePlayersOf(state, response, { ...(leagueId && { leagueId }), week: week ?? null })
}

export const takeTopPlayers: Take<{
  readonly params?: TopPlayersQuery
  readonly topPlayersResponse?: unknown
}> = (state, { params, topPlayersResponse: response } = {}) => {
  if (!params || !response) return null
  const { leaguePlayers, topPlayers } = reduceTopPlayers({ params, response })
  const { leagueId } = params
  return {
    ...takePlayersOf(state, response, leagueId ? { leagueId } : {}),
    leaguePlayers: { ...state.leaguePlayers, ...leaguePlayers },
    topPlayers: { ...state.topPlayers, ...topPlayers },
  }
}

interface PagePayload {
  readonly compare?: boolean
  readonly leagueId?: string
  readonly playersResponse?: unknown
  readonly selectedWeek?: number | string
}

export const takePage: Take<PagePayload> = (
  state,
  { compare, leagueId, playersResponse, selectedWeek } = {},
) => {
  if (!leagueId || !playersResponse) return null
  const { leaguePlayers, offset, playerIds, players, total } = reduceGetPlayers({
    leagueId,
    playersResponse,
    previousLeaguePlayers: state.leaguePlayers,
    previousPlayers: state.players,
    selectedWeek,
  })
  const held = compare ? state.comparePlayerIds : state.filterPlayerIds
  const ids = [...new Set([...((offset && held) || []), ...playerIds])]
  return {
    ...addPlayers(state, players),
    leaguePlayers,
    ...(compare
      ? { comparePlayerIds: ids, comparePlayerTotal: total }
      : { filterPlayerIds: ids, filterPlayerTotal: total }),
  }
}

interface MovePayload {
  readonly params?: {
    readonly addPlayerId?: string
    readonly dropPlayerId?: string
    readonly leagueId?: string
    readonly returnWeek?: number | string
    readonly teamId?: string
  }
  readonly response?: unknown
}

export const takeMove =
  (member: 'addPlayerId' | 'dropPlayerId'): Take<MovePayload> =>
  (state, { params = {}, response } = {}) => {
    const { leagueId, returnWeek: week, teamId } = params
    const playerId = params[member]
    if (!response || !playerId || !leagueId || !week) return null
    // Who is dropped belongs to nobody.
    const owner = member === 'addPlayerId' ? teamId : undefined
    const move = { leagueId, playerId, response, state, teamId: owner, week }
    return { ...state, ...reduceLeaguePlayer(move) }
  }

/** Changes one player whom the slice holds; others don't begin with such a detail. */
const changePlayer = (
  state: PlayerState,
  playerId: string | undefined,
  changes: VuzazadPlayer,
): PlayerState | null => {
  const player = playerId ? state.players?.[playerId] : undefined
  if (!player || !playerId) return null
  return { ...state, players: { ...state.players, [playerId]: { ...player, ...changes } } }
}

interface PlayerPayload {
  readonly playerId?: string
  readonly qorGlobalEntityId?: string
  readonly response?: unknown
}

export const takePosts: Take<PlayerPayload> = (state, { playerId, response } = {}) => {
  if (!playerId || !Array.isArray(valueAt(response, 'data'))) return null
  const players = { ...state.players, [playerId]: state.players?.[playerId] ?? {} }
  return changePlayer({ ...state, players }, playerId, {
    socialMediaPosts: reducePlayerPosts(response),
  })
}

export const takeOutlook: Take<PlayerPayload> = (state, { playerId, response } = {}) => {
  const outlook = valueAt(response, 'data', 'attributes', 'outlook')
  return typeof outlook === 'string' && outlook ? changePlayer(state, playerId, { outlook }) : null
}

export const takeResearch: Take<PlayerPayload> = (
  state,
  { qorGlobalEntityId = '', response } = {},
) => {
  const data = valueAt(response, 'data')
  if (!Array.isArray(data)) return null
  return changePlayer(state, state.globalEntityIds?.[qorGlobalEntityId], {
    research: listOfRecords(data)
      .map(({ attributes }) => attributes)
      .filter(isRecord),
  })
}

export const takeRestOfSeason: Take<{
  readonly params: { readonly season: number | string }
  readonly response: unknown
}> = (state, payload) =>
  payload
    ? {
        ...state,
        players: reduceRestOfSeasonPoints(state, { ...payload, season: payload.params.season }),
      }
    : null

export const takeDraftPlayers: Take<{ readonly draftPlayersResponse?: unknown }> = (
  state,
  { draftPlayersResponse } = {},
) => {
  const drafted = Object.entries(reduceDraftPlayers(draftPlayersResponse))
  const players = drafted.map(
    ([id, player]) => [id, { ...state.players?.[id], ...player }] as const,
  )
  return addPlayers(state, Object.fromEntries(players))
}

/** The list of everybody in the game. */
export const takeEverybody = (state: PlayerState, document: unknown): PlayerState => {
  const players = reducePlayersV3(state.players, document)
  return { ...addPlayers(state, players), players }
}

const MOST_RECENT = 25

export const rememberCompared: Take<{ readonly playerIds?: readonly string[] }> = (
  state,
  { playerIds = [] } = {},
) => ({
  ...state,
  recentlyComparedPlayers: [
    ...new Set([...playerIds, ...(state.recentlyComparedPlayers ?? [])]),
  ].slice(0, MOST_RECENT),
})

export const takeWatchlist: Take<{ readonly watchlist?: unknown }> = (state, { watchlist } = {}) =>
  watchlist ? { ...state, watchlist: textsOrNone(watchlist) } : null

export const purgeDetails: Take<{ readonly params: { leagueId: string; playerId: string } }> = (
  state,
  payload,
) => {
  if (!payload) return null
  const { leagueId, playerId } = payload.params
  const player = state.players?.[playerId]
  const inLeague = state.leaguePlayers?.[leagueId]
  const record = inLeague?.[playerId]
  const withoutDetails = () => {
    const { knq, news, qorGames, stats, videos, ...kept } = player ?? {}
    return kept
  }
  const withoutStats = () => {
    const { stats, ...kept } = record ?? {}
    return kept
  }
  return {
    ...state,
    ...(player && { players: { ...state.players, [playerId]: withoutDetails() } }),
    ...(record && {
      leaguePlayers: {
        ...state.leaguePlayers,
        [leagueId]: { ...inLeague, [playerId]: withoutStats() },
      },
    }),
  }
}
