/*
 * Turns the payloads of actions into new states of the players' slice. Functions for replies have
 * a `reduce…` function read the raw data and then store the players through `putPlayers` or, if
 * person ids may come with them, `addPlayers`. A null result means that there was nothing to take.
 * Held values are passed on to the merging helpers, so that reloading equal data can leave the
 * slice as it is.
 */
import { textsOrNone } from '@/util/conversions'
import { keepUnchanged, mergeDeep } from '@/util/deepMerge'
import { valueAt } from '@/util/shapeRecord'
import { isRecord } from '@/util/values'
import { reduceGetPlayers, reduceLeaguePlayer, reduceTopPlayers } from './leaguePlayerReplies'
import { reducePlayerPosts } from './playerPosts'
import { heldAt, listOfRecords, withMembers } from './playerRecords'
import { reduceGetPlayerDetails } from './playerReplies'
import {
  reduceDraftPlayers,
  reduceGlobalEntityIds,
  reduceLeaguePlayersV3,
  reducePlayersV3,
  reduceRestOfSeasonPoints,
} from './playerResources'
import type { TopPlayersQuery } from './selectors'
import type { PlayerState, Players, VuzazadPlayer } from './types'

// How actions change the slice. `sliceReducer` sets the statuses. Incomplete payloads are ignored.
// An error thrown here makes the load fail.

type Take<Payload> = (state: PlayerState, payload?: Payload) => PlayerState | null

/**
 * Leaves `globalEntityIds` alone, so replies that introduce person ids need `addPlayers` instead.
 */
const putPlayers = (state: PlayerState, players: Players): PlayerState => ({
  ...state,
  players: withMembers(state.players, players),
})

/** Adds players and QOR's ids for them. */
const addPlayers = (state: PlayerState, players: Players): PlayerState => ({
  ...putPlayers(state, players),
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

/**
 * The common path for profiles, top players and replies for other slices. All of them also set the
 * slice's `playerId` to the one found in the reply.
 */
const takePlayersOf = (state: PlayerState, response: unknown, of: OfReply): PlayerState => {
  const { playerId, players } = reduceGetPlayerDetails({
    ...of,
    previousPlayers: state.players,
    response,
  })
  return { ...addPlayers(state, players), playerId }
}

/**
 * What remains of the payload without the reply is passed on as the league, the week and the
 * league's details.
 */
export const takeDetails: Take<OfReply & { readonly playerDetailsResponse?: unknown }> = (
  state,
  { playerDetailsResponse, ...of } = {},
) => (playerDetailsResponse ? takePlayersOf(state, playerDetailsResponse, of) : null)

/** Takes the players in a reply for another slice. */
export const takePlayersOfOtherReply: Take<{
  readonly params?: OfReply
  readonly response?: unknown
}> = (state, { params, response } = {}) => {
  if (!params || !response) return null
  const { leagueId, week } = params
  // A missing league is left out altogether, whereas a missing week is passed on as null.
  return takePlayersOf(state, response, { ...(leagueId && { leagueId }), week: week ?? null })
}

/**
 * Reads the same reply twice: `reduceTopPlayers` gets the lists and owners, `takePlayersOf` the
 * players themselves.
 */
export const takeTopPlayers: Take<{
  readonly params?: TopPlayersQuery
  readonly topPlayersResponse?: unknown
}> = (state, { params, topPlayersResponse: response } = {}) => {
  if (!params || !response) return null
  const { leaguePlayers, topPlayers } = reduceTopPlayers({ params, response })
  const { leagueId } = params
  const held = state.leaguePlayers
  // The reply only has a few players, so the others keep their owners.
  const withOthers = Object.entries(leaguePlayers).map(([id, players]) => [
    id,
    { ...held?.[id], ...players },
  ])
  // The held leagues and queries are spread first and so remain. If league 7 holds `a` and `b` and
  // the reply has just `b`, then `a` stays and the entry of `b` is replaced as a whole.
  return {
    ...takePlayersOf(state, response, leagueId ? { leagueId } : {}),
    leaguePlayers: keepUnchanged(held, { ...held, ...Object.fromEntries(withOthers) }),
    topPlayers: keepUnchanged(state.topPlayers, { ...state.topPlayers, ...topPlayers }),
  }
}

interface PagePayload {
  readonly compare?: boolean
  readonly leagueId?: string
  readonly listKey?: string
  readonly playersResponse?: unknown
  readonly selectedWeek?: number | string
}

export const takePage: Take<PagePayload> = (
  state,
  { compare, leagueId, listKey, playersResponse, selectedWeek } = {},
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
  // Offset 0 is falsy, so a first page drops the held ids, and later pages are appended. The set
  // keeps the first place of each id: `a, b` held and `b, c` loaded give `a, b, c`.
  const ids = keepUnchanged(held, [...new Set([...((offset && held) || []), ...playerIds])])
  return {
    ...addPlayers(state, players),
    leaguePlayers,
    ...(compare
      ? { comparePlayerIds: ids, comparePlayerTotal: total }
      : { filterPlayerIds: ids, filterPlayersKey: listKey, filterPlayerTotal: total }),
  }
}

/**
 * A drop comes as a single id or as a list, and `movedBy` accepts both at once.
 */
interface Moves {
  readonly addPlayerId?: string
  readonly dropPlayerId?: string
  /** "" stands for a free place on the roster. */
  readonly dropPlayerIds?: readonly string[]
  readonly leagueId?: string
  readonly returnWeek?: number | string
  readonly teamId?: string
  readonly waiverRequest?: boolean
}

interface MovePayload {
  readonly params?: Moves
  readonly presentWeek?: number
  readonly response?: unknown
}

/** The new owner of each added or dropped player. */
const movedBy = ({ addPlayerId, dropPlayerId, dropPlayerIds, teamId, waiverRequest }: Moves) => [
  // A claim is decided later, so it doesn't drop anybody yet.
  ...(waiverRequest ? [] : [dropPlayerId, ...(dropPlayerIds ?? [])]).map((playerId) => ({
    playerId,
    teamId: undefined,
  })),
  { playerId: addPlayerId, teamId },
]

/**
 * Applies the drops first and then the addition, each to the state that the one before it left.
 * Without this chain, only the last player's change would remain.
 */
export const takeMove: Take<MovePayload> = (state, payload = {}) => {
  // Without a present week, infinity lets `returnWeek` win in `Math.min` below.
  const { params = {}, presentWeek = Number.POSITIVE_INFINITY, response } = payload
  const { leagueId, returnWeek } = params
  if (!response || !leagueId || !returnWeek) return null
  // The user may be looking at a later week than the one in which the move counts: with
  // `returnWeek` 8 and `presentWeek` 5, it is week 5.
  const week = Math.min(Number(returnWeek), presentWeek)
  let moved: PlayerState = state
  for (const { playerId, teamId } of movedBy(params)) {
    // Skips ids that the action doesn't have, as well as free places on the roster.
    if (!playerId) continue
    const move = { leagueId, playerId, response, state: moved, teamId, week }
    moved = { ...moved, ...reduceLeaguePlayer(move) }
  }
  return moved
}

interface PlayerPayload {
  readonly playerId?: string | undefined
  readonly qorGlobalEntityId?: string
  readonly response?: unknown
}

/**
 * Merges into the held player before storing. If there is none, the changes alone become the
 * player, as when posts arrive first.
 */
const changePlayer = (state: PlayerState, playerId: string, changes: VuzazadPlayer) =>
  putPlayers(state, { [playerId]: mergeDeep(heldAt(state.players, playerId), changes) })

/**
 * Gives null for an unknown player, so that an outlook or research alone doesn't create a player
 * without a name.
 */
const changeKnownPlayer = (
  state: PlayerState,
  playerId: string | undefined,
  changes: VuzazadPlayer,
) => (playerId && heldAt(state.players, playerId) ? changePlayer(state, playerId, changes) : null)

/**
 * A reply without a list in `data` is ignored, but an empty list counts as a reply.
 */
export const takePosts: Take<PlayerPayload> = (state, { playerId, response } = {}) =>
  playerId && Array.isArray(valueAt(response, 'data'))
    ? changePlayer(state, playerId, { socialMediaPosts: reducePlayerPosts(response) })
    : null

export const takeOutlook: Take<PlayerPayload> = (state, { playerId, response } = {}) => {
  const outlook = valueAt(response, 'data', 'attributes', 'outlook')
  // An empty outlook is ignored too, so one that is already held stays.
  return typeof outlook === 'string' && outlook
    ? changeKnownPlayer(state, playerId, { outlook })
    : null
}

export const takeResearch: Take<PlayerPayload> = (state, { qorGlobalEntityId, response } = {}) => {
  const data = valueAt(response, 'data')
  if (!Array.isArray(data)) return null
  // The reply is matched by person id, so it has an effect only after another reply has put that
  // id into `globalEntityIds`. Entries without a record of attributes are left out.
  return changeKnownPlayer(state, heldAt(state.globalEntityIds, qorGlobalEntityId), {
    research: listOfRecords(data)
      .map(({ attributes }) => attributes)
      .filter(isRecord),
  })
}

interface ProjectionPayload {
  readonly params?: { readonly season?: number | string }
  readonly response?: unknown
}

/**
 * The season comes from the request's `params`, and without it the points couldn't be filed under
 * a year.
 */
export const takeRestOfSeason: Take<ProjectionPayload> = (state, { params, response } = {}) =>
  params?.season
    ? putPlayers(state, reduceRestOfSeasonPoints(state, { response, season: params.season }))
    : null

export const takeDraftPlayers: Take<{ readonly draftPlayersResponse?: unknown }> = (
  state,
  { draftPlayersResponse: response } = {},
) => (response ? addPlayers(state, reduceDraftPlayers(state.players, response)) : null)

/**
 * The payload is the document itself, not an object with a `response`.
 */
export const takeEverybody: Take<unknown> = (state, document) =>
  document ? addPlayers(state, reducePlayersV3(state.players, document)) : null

/**
 * The league's entries name players by person id, so the reducer gets the whole state and not only
 * the players.
 */
export const takeLeaguePlayers: Take<{
  readonly params: { readonly leagueId: string }
  readonly response?: unknown
}> = (state, payload) =>
  payload?.response
    ? putPlayers(state, reduceLeaguePlayersV3(state, payload.response, payload.params.leagueId))
    : null

const MOST_RECENT = 25

/**
 * The new ids go first, and one that is already held moves to the front: `b, c` added to `a, b`
 * gives `b, c, a`. Beyond the limit, the ids compared longest ago fall out.
 */
export const rememberCompared: Take<{ readonly playerIds?: readonly string[] }> = (
  state,
  { playerIds = [] } = {},
) => ({
  ...state,
  recentlyComparedPlayers: [
    ...new Set([...playerIds, ...(state.recentlyComparedPlayers ?? [])]),
  ].slice(0, MOST_RECENT),
})

/**
 * Unlike the functions of type `Take`, this one requires a payload and returns a state in every
 * case.
 */
export const takeWatchlist = (
  state: PlayerState,
  { watchlist }: { readonly watchlist: unknown },
): PlayerState => ({
  ...state,
  watchlist: keepUnchanged(state.watchlist, textsOrNone(watchlist)),
})

/** Removes a player's news and videos. Lists still need the games and statistics. */
export const purgeDetails: Take<{ readonly params: { readonly playerId: string } }> = (
  state,
  payload,
) => {
  if (!payload) return null
  const { playerId } = payload.params
  const player = state.players?.[playerId]
  if (!player) return null
  // Picks out what has to go, and `kept` gets all other fields. A new field of the profile stays
  // in memory unless it is named here.
  const { knq, knqNews, news, videos, ...kept } = player
  return { ...state, players: { ...state.players, [playerId]: kept } }
}
