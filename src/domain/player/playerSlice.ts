import { appStateActions } from '@/store/actionTypes/appState'
import { draftActions } from '@/store/actionTypes/draft'
import { leagueActions } from '@/store/actionTypes/league'
import { playerActions } from '@/store/actionTypes/player'
import { withErrors } from '@/store/errors'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'
import type { AppAction } from '@/store/types'
import * as updates from './playerUpdates'
import { REPLIES_WITH_PLAYERS } from './repliesWithPlayers'
import type { PlayerState } from './types'

export const getInitialPlayerState = (): PlayerState => ({
  status: playerActions.START,
  watchlistStatus: playerActions.START,
})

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

const FAILURES_WITH_MESSAGES = [
  playerActions.ADD_PLAYER_FAILURE,
  playerActions.DROP_PLAYER_FAILURE,
  playerActions.GET_PLAYERS_POSTS_FAILURE,
  playerActions.GET_PLAYER_OUTLOOK_FAILURE,
  playerActions.GET_PLAYER_RESEARCH_FAILURE,
  playerActions.PROPOSE_TRADE_FAILURE,
]

/** The watch list's types, which move its own status. */
const WATCHLIST_STATUSES = [
  playerActions.GET_TEAM_WATCHLIST_PENDING,
  playerActions.GET_TEAM_WATCHLIST_FAILURE,
  playerActions.EDIT_TEAM_WATCHLIST_PENDING,
  playerActions.EDIT_TEAM_WATCHLIST_FAILURE,
]
const WATCHLIST_SUCCESSES = [
  playerActions.GET_TEAM_WATCHLIST_SUCCESS,
  playerActions.EDIT_TEAM_WATCHLIST_SUCCESS,
]

/** Types of the table that tell this slice nothing; most are the player videos slice's own. */
const IGNORED_TYPES: ReadonlySet<string> = new Set([
  playerActions.START,
  playerActions.GET_PLAYER_VIDEOS_SUCCESS,
  playerActions.GET_VUZAZAD_STORY_VIDEOS_PENDING,
  playerActions.GET_VUZAZAD_STORY_VIDEOS_SUCCESS,
  playerActions.GET_VUZAZAD_STORY_VIDEOS_FAILURE,
  playerActions.SET_WATCHED_STORY_VIDEO_SUCCESS,
])

/** Changes that leave the slice's status as it was. */
const QUIET_TYPES = [
  ...WATCHLIST_STATUSES,
  ...WATCHLIST_SUCCESSES,
  draftActions.GET_DRAFT_PLAYERS_SUCCESS,
  leagueActions.GET_PLAYER_PROJECTED_POINTS_SUCCESS,
  playerActions.ADD_RECENTLY_COMPARED_PLAYERS,
  playerActions.GET_PLAYER_OUTLOOK_SUCCESS,
  playerActions.GET_PLAYER_RESEARCH_SUCCESS,
]

const each = <Entry>(types: readonly string[], entryOf: (type: string) => Entry) =>
  Object.fromEntries(types.map((type) => [type, entryOf(type)]))

const reduce = sliceReducer<PlayerState>({
  initial: getInitialPlayerState,
  on: {
    ...each(FAILURES_WITH_MESSAGES, () => withErrors),
    ...each(REPLIES_WITH_PLAYERS, () => updates.takeForeign),
    ...each(WATCHLIST_STATUSES, (watchlistStatus) => (state: PlayerState) => ({
      ...state,
      watchlistStatus,
    })),
    ...each(WATCHLIST_SUCCESSES, updates.takeWatchlist),
    [draftActions.GET_DRAFT_PLAYERS_SUCCESS]: updates.takeDraftPlayers,
    [leagueActions.GET_PLAYER_PROJECTED_POINTS_SUCCESS]: updates.takeRestOfSeason,
    [playerActions.ADD_PLAYER_SUCCESS]: updates.takeMove('addPlayerId'),
    [playerActions.ADD_RECENTLY_COMPARED_PLAYERS]: updates.rememberCompared,
    [playerActions.DROP_PLAYER_SUCCESS]: updates.takeMove('dropPlayerId'),
    [playerActions.GET_LEAGUE_PLAYERS_V3_SUCCESS]: updates.takeLeaguePlayers,
    [playerActions.GET_PLAYERS_POSTS_SUCCESS]: updates.takePosts,
    [playerActions.GET_PLAYERS_SUCCESS]: updates.takePage,
    [playerActions.GET_PLAYERS_V3_SUCCESS]: updates.takeEverybody,
    [playerActions.GET_PLAYER_DETAILS_SUCCESS]: updates.takeDetails,
    [playerActions.GET_PLAYER_OUTLOOK_SUCCESS]: updates.takeOutlook,
    [playerActions.GET_PLAYER_RESEARCH_SUCCESS]: updates.takeResearch,
    [playerActions.GET_TOP_PLAYERS_SUCCESS]: updates.takeTopPlayers,
    [playerActions.PURGE_ALL]: purge,
    [playerActions.PURGE_PLAYER_DETAILS]: updates.purgeDetails,
  },
  statuses: Object.values(playerActions).filter((type) => !IGNORED_TYPES.has(type)),
  becomes: each(QUIET_TYPES, () => null),
  foreground: pendingOnForeground(playerActions, [
    'ADD_PLAYER',
    'DROP_PLAYER',
    'GET_PLAYERS',
    'GET_PLAYER_DETAILS',
    'GET_PLAYER_VIDEOS',
    'GET_TOP_PLAYERS',
    'PROPOSE_TRADE',
    'REFRESH_PLAYER_PROFILE',
  ]),
})

const WATCHLIST_ON_FOREGROUND = pendingOnForeground(playerActions, [
  'GET_TEAM_WATCHLIST',
  'EDIT_TEAM_WATCHLIST',
])

export const playerReducer = (
  state: PlayerState = getInitialPlayerState(),
  action: AppAction,
): PlayerState => {
  const next = reduce(state, action)
  // A return to the foreground ends one wait: the watch list's only where no other was pending.
  const watchlistStatus =
    action.type === appStateActions.FOREGROUND && next === state
      ? WATCHLIST_ON_FOREGROUND[state.watchlistStatus]
      : undefined
  return watchlistStatus ? { ...state, watchlistStatus } : next
}
