/*
 * Reduces replies about players into maps of statistics and projections, along with the table from
 * person id to player id. Each handler finds the game or resources in its payload, hands them with
 * the held map to a function that merges them, and returns the next state, or null if the reply
 * has nothing to take. Points from the server name persons, so the table must be filled before
 * they can be assigned to players. For that reason the reducer also listens to replies meant for
 * other slices and takes just the ids from them.
 */
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_PLAYER_POINTS } from '@/config/features/features'
import { listOfRecords } from '@/domain/player/playerRecords'
import { REPLIES_WITH_PLAYERS } from '@/domain/player/repliesWithPlayers'
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { includedOfType } from '@/domain/replies/resourceDocument'
import { leagueActions } from '@/store/actionTypes/league'
import { playerActions } from '@/store/actionTypes/player'
import { playerStatsActions } from '@/store/actionTypes/playerStats'
import { withErrors, withoutErrors } from '@/store/errors'
import { operations, sliceReducer } from '@/store/sliceReducer'
import { amount, UNREADABLE } from '@/util/conversions'
import { mergeDeep } from '@/util/deepMerge'
import { type ReplyRecord, valueAt } from '@/util/shapeRecord'
import type { SeasonAndWeek } from './mergeStats'
import {
  reduceGlobalEntityIds,
  reduceLeaguePlayersResponse,
  reducerPlayerDetailsResponse,
  reduceWeekLiveProjectedStatsResponse,
  reduceWeekProjectedStatsResponse,
  reduceWeekStatsResponse,
  takePoints,
} from './statsReplies'
import type { PlayerStatsState } from './types'

/**
 * `stats`, `advancedStats`, `globalEntityIds` and `wholeWeeks` are absent at the start, so code
 * that reads them must allow for undefined.
 */
export const getInitialPlayerStatsState = (): PlayerStatsState => ({
  errors: null,
  projectedLiveStats: null,
  projectedStats: null,
  status: playerStatsActions.START,
  statUpdateId: null,
})

/**
 * Null stands for a reply with nothing to take, such as one without a game; the held data then
 * stays as it is.
 */
type Take<Payload> = (state: PlayerStatsState, payload?: Payload) => PlayerStatsState | null

interface WeekPayload extends ReplyRecord {
  readonly params?: { readonly season: number | string; readonly week: number | string }
}

/**
 * Season and week become text because they serve as keys of the maps: week 5 and week "5" must
 * lead to the same entry. Missing `params` or a missing game gives null, which callers pass on.
 */
const readWeek = ({ params, ...replies }: WeekPayload, replyName: string) => {
  const game = getCurrentSeasonOrFirstGame(replies[replyName])
  if (!params || !game) return null
  return { game, weekAndSeason: { season: String(params.season), week: String(params.week) } }
}

/**
 * Marks a week as taken from a reply for the whole week, separately for each map. Statistics for
 * week 5 of 2026 add { stats: { 2026: { 5: true } } }, and the deep merge keeps the marks of other
 * weeks and maps.
 */
const withWholeWeek = (
  { wholeWeeks }: PlayerStatsState,
  map: keyof NonNullable<PlayerStatsState['wholeWeeks']>,
  { season, week }: SeasonAndWeek,
) => mergeDeep(wholeWeeks, { [map]: { [season]: { [week]: true } } })

const takeWeekStats: Take<WeekPayload> = (state, payload = {}) => {
  // With this flag on, the server counts the points, and `takeLeaguePoints` takes them.
  if (FeatureService.shared.isKeyEnabled(FEATURE_PLAYER_POINTS)) return null
  // This comes after the flag check, so with the flag on neither the statistics nor `statUpdateId`
  // nor the mark for the week changes.
  const reply = readWeek(payload, 'statsResponse')
  if (!reply) return null
  // An update id that can't be read is stored as null, so the marker `UNREADABLE` doesn't get into
  // the state.
  const update = amount(valueAt(reply.game, 'state', 'statUpdateId'))
  return {
    ...state,
    stats: reduceWeekStatsResponse({ ...reply, prevStats: state.stats }),
    statUpdateId: update === UNREADABLE ? null : update,
    wholeWeeks: withWholeWeek(state, 'stats', reply.weekAndSeason),
  }
}

/**
 * Builds the handler for either kind of projection. `member` names both the slice's field and the
 * key in `wholeWeeks`, so the held map, the result and the mark belong together.
 */
const takeProjections =
  (
    member: 'projectedLiveStats' | 'projectedStats',
    replyName: string,
    reduce: typeof reduceWeekProjectedStatsResponse,
  ): Take<WeekPayload> =>
  (state, payload = {}) => {
    const reply = readWeek(payload, replyName)
    return (
      reply && {
        ...state,
        [member]: reduce({ ...reply, prevStats: state[member] }),
        wholeWeeks: withWholeWeek(state, member, reply.weekAndSeason),
      }
    )
  }

/**
 * Returns a new state in which only the ids may differ; callers spread their statistics over it.
 */
const takeIdsOf = (state: PlayerStatsState, reply: unknown): PlayerStatsState => ({
  ...state,
  globalEntityIds: reduceGlobalEntityIds(state.globalEntityIds, reply),
})

/** Takes just the person ids, from a reply for another slice. */
const takeIds =
  (replyName = 'response'): Take<ReplyRecord> =>
  (state, payload = {}) =>
    getCurrentSeasonOrFirstGame(payload[replyName]) ? takeIdsOf(state, payload[replyName]) : null

/**
 * Here the document's `id` is the person and the player id lies deeper, in `legacyIds`: person
 * 'person a' with player 'a' becomes { 'person a': 'a' }. Persons without a player id are skipped,
 * and the merge keeps ids learned from earlier replies.
 */
const takeIdsOfEverybody: Take<unknown> = (state, document) => {
  const ids: Record<string, string> = {}
  for (const player of listOfRecords(valueAt(document, 'data'))) {
    const playerId = valueAt(player, 'attributes', 'legacyIds', 'vuzazadPlayerId')
    if (playerId) ids[String(player.id)] = String(playerId)
  }
  return { ...state, globalEntityIds: mergeDeep(state.globalEntityIds, ids) }
}

/**
 * Just the season is read from the request. Its week isn't passed on to `takePoints`, even if the
 * request has one.
 */
interface PointsPayload {
  readonly params: { readonly season: string }
  readonly response: unknown
}

/**
 * Uses the ids held at this moment. Loading ids later doesn't bring back points that couldn't be
 * assigned, as the reply isn't kept.
 */
const takeLeaguePoints = (state: PlayerStatsState, { params, response }: PointsPayload) => {
  const points = includedOfType(response, 'player-week-points')
  const { globalEntityIds } = state
  return {
    ...state,
    stats: takePoints(state.stats, points, { globalEntityIds, season: params.season }),
  }
}

/**
 * One list of points goes into both maps, so that live and ordinary projections get the same
 * values from the server.
 */
const takeProjectedPoints = (state: PlayerStatsState, { params, response }: PointsPayload) => {
  const points = includedOfType(response, 'player-week-projected-points')
  const ofSeason = { globalEntityIds: state.globalEntityIds, season: params.season }
  return {
    ...state,
    projectedLiveStats: takePoints(state.projectedLiveStats, points, ofSeason),
    projectedStats: takePoints(state.projectedStats, points, ofSeason),
  }
}

interface DetailsPayload {
  readonly leagueId?: string
  readonly leaguePlayerDetailsResponse?: unknown
  readonly playerDetailsResponse?: unknown
}

const takeDetails: Take<DetailsPayload> = (state, payload = {}) => {
  const { playerDetailsResponse } = payload
  // Only the player's own reply is required. The league's reply is optional, but without the
  // player's it isn't used either.
  if (!getCurrentSeasonOrFirstGame(playerDetailsResponse)) return null
  const statistics = reducerPlayerDetailsResponse(state, { ...payload, playerDetailsResponse })
  // Both parts are computed from the incoming state. The statistics are spread last, so they
  // prevail over the fields that `takeIdsOf` copied from it.
  return { ...takeIdsOf(state, playerDetailsResponse), ...statistics }
}

/**
 * Takes ids and statistics from the same page, and gives null if the page has no game.
 */
const takePageOfPlayers: Take<ReplyRecord> = (state, { playersResponse } = {}) =>
  getCurrentSeasonOrFirstGame(playersResponse)
    ? {
        ...takeIdsOf(state, playersResponse),
        ...reduceLeaguePlayersResponse(state, playersResponse),
      }
    : null

/** Actions that don't change the slice's `status`. */
const QUIET_TYPES = [
  ...REPLIES_WITH_PLAYERS,
  leagueActions.GET_LEAGUE_POINTS_SUCCESS,
  leagueActions.GET_PLAYER_PROJECTED_POINTS_SUCCESS,
  playerActions.GET_PLAYERS_V3_SUCCESS,
  playerActions.GET_TOP_PLAYERS_SUCCESS,
]

/**
 * Connects actions to handlers. `operations` covers the slice's own requests with success and
 * failure, and `on` the single action types. Within `on`, the entries for `REPLIES_WITH_PLAYERS`
 * come after those for players and leagues, so a type in both would get only its ids taken. Types
 * in `becomes` map to null, which leaves `status` alone, as they report on requests of other
 * slices.
 */
export const playerStatsReducer = sliceReducer<PlayerStatsState>({
  initial: getInitialPlayerStatsState,
  operations: [
    operations(playerStatsActions, {
      GET_PLAYER_STATS_WEEK_STATS: { success: takeWeekStats, failure: withErrors },
      GET_PLAYER_STATS_WEEK_PROJECTED_STATS: {
        success: takeProjections(
          'projectedStats',
          'projectedStatsResponse',
          reduceWeekProjectedStatsResponse,
        ),
        failure: withErrors,
      },
      GET_PLAYER_STATS_WEEK_LIVE_PROJECTED_STATS: {
        success: takeProjections(
          'projectedLiveStats',
          'liveProjectedStatsResponse',
          reduceWeekLiveProjectedStatsResponse,
        ),
        failure: withErrors,
      },
    }),
    operations(playerActions, {
      GET_PLAYER_DETAILS: { success: takeDetails, failure: withErrors },
      REFRESH_PLAYER_PROFILE: { failure: withErrors },
    }),
  ],
  on: {
    [playerActions.GET_PLAYERS_SUCCESS]: takePageOfPlayers,
    [playerActions.GET_PLAYERS_V3_SUCCESS]: takeIdsOfEverybody,
    [playerActions.GET_TOP_PLAYERS_SUCCESS]: takeIds('topPlayersResponse'),
    [leagueActions.GET_LEAGUE_POINTS_SUCCESS]: takeLeaguePoints,
    [leagueActions.GET_PLAYER_PROJECTED_POINTS_SUCCESS]: takeProjectedPoints,
    ...Object.fromEntries(REPLIES_WITH_PLAYERS.map((type) => [type, takeIds()])),
    // Empties the statistics and projections together with `wholeWeeks`, whose marks would
    // otherwise claim weeks that are gone. Advanced statistics and ids survive, the latter because
    // later points need them. The `&&` keeps a missing field absent instead of setting it to
    // undefined.
    [playerStatsActions.PURGE_ALL]: ({ advancedStats, globalEntityIds }) => ({
      ...getInitialPlayerStatsState(),
      ...(advancedStats && { advancedStats }),
      ...(globalEntityIds && { globalEntityIds }),
    }),
    [playerStatsActions.PURGE_ERRORS]: withoutErrors,
  },
  becomes: Object.fromEntries(QUIET_TYPES.map((type) => [type, null])),
})
