/*
 * Builds the reducer of the players' slice from tables that tie actions to update functions.
 * `operations` covers loads with a pending, a successful and a failed state, while `on` covers
 * single actions, among them purges and replies meant for other slices. The work on the data is
 * done in `playerUpdates`; what is settled here is which function gets an action and which status
 * it concerns.
 */
import { draftActions } from '@/store/actionTypes/draft'
import { leagueActions } from '@/store/actionTypes/league'
import { playerActions } from '@/store/actionTypes/player'
import { withErrors } from '@/store/errors'
import { operations, sliceReducer } from '@/store/sliceReducer'
import * as updates from './playerUpdates'
import { REPLIES_WITH_PLAYERS } from './repliesWithPlayers'
import type { PlayerState } from './types'

/**
 * Everything but the statuses is missing at first, so readers have to cope with `players` being
 * undefined here and null after a purge.
 */
export const getInitialPlayerState = (): PlayerState => ({
  status: playerActions.START,
  watchlistStatus: playerActions.START,
})

/**
 * Fields that aren't named here survive, among them `globalEntityIds`, the ids found by searches
 * and `recentlyComparedPlayers`. A new field that should be purged must be added to the list.
 */
const purge = (state: PlayerState): PlayerState => ({
  ...state,
  errors: null,
  leaguePlayers: undefined,
  playerId: null,
  players: null,
  topPlayers: null,
  watchlist: null,
  watchlistStatus: playerActions.START,
})

/** The watch list has its own status, because it loads at the same time as lists of players. */
const watchlistOperation = {
  needs: ['watchlist'],
  success: updates.takeWatchlist,
  statusField: 'watchlistStatus',
} as const

/** Actions that don't change the slice's `status`. */
const QUIET_TYPES = [
  draftActions.GET_DRAFT_PLAYERS_SUCCESS,
  leagueActions.GET_PLAYER_PROJECTED_POINTS_SUCCESS,
  playerActions.ADD_RECENTLY_COMPARED_PLAYERS,
]

/**
 * In `on`, the replies for other slices are spread first, so an action named below them would keep
 * its own function even if it were also in `REPLIES_WITH_PLAYERS`.
 */
export const playerReducer = sliceReducer<PlayerState>({
  initial: getInitialPlayerState,
  operations: operations(playerActions, {
    ADD_PLAYER: { success: updates.takeMove, failure: withErrors },
    DROP_PLAYER: { success: updates.takeMove, failure: withErrors },
    GET_LEAGUE_PLAYERS_V3: { success: updates.takeLeaguePlayers, onReturn: null },
    GET_PLAYERS: { success: updates.takePage },
    GET_PLAYERS_POSTS: { success: updates.takePosts, failure: withErrors, onReturn: null },
    GET_PLAYERS_V3: { success: updates.takeEverybody, onReturn: null },
    GET_PLAYER_DETAILS: { success: updates.takeDetails },
    GET_PLAYER_OUTLOOK: {
      success: updates.takeOutlook,
      failure: withErrors,
      isQuiet: true,
      onReturn: null,
    },
    GET_PLAYER_RESEARCH: {
      success: updates.takeResearch,
      failure: withErrors,
      isQuiet: true,
      onReturn: null,
    },
    // `playerVideosSlice` stores the videos.
    GET_PLAYER_VIDEOS: { success: () => null },
    GET_TOP_PLAYERS: { success: updates.takeTopPlayers },
    PROPOSE_TRADE: { failure: withErrors },
    REFRESH_PLAYER_PROFILE: {},
    // The watch list is last, because a return to the foreground only ends the first pending load.
    GET_TEAM_WATCHLIST: watchlistOperation,
    EDIT_TEAM_WATCHLIST: watchlistOperation,
  }),
  on: {
    ...Object.fromEntries(
      REPLIES_WITH_PLAYERS.map((type) => [type, updates.takePlayersOfOtherReply]),
    ),
    [draftActions.GET_DRAFT_PLAYERS_SUCCESS]: updates.takeDraftPlayers,
    [leagueActions.GET_PLAYER_PROJECTED_POINTS_SUCCESS]: updates.takeRestOfSeason,
    [playerActions.ADD_RECENTLY_COMPARED_PLAYERS]: updates.rememberCompared,
    [playerActions.PURGE_ALL]: purge,
    [playerActions.PURGE_PLAYER_DETAILS]: updates.purgeDetails,
  },
  becomes: Object.fromEntries(QUIET_TYPES.map((type) => [type, null])),
})
