import { appStateActions } from '@/store/actionTypes/appState'
import { playerActions } from '@/store/actionTypes/player'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'
import type { AppAction } from '@/store/types'
import type { PlayerState } from './types'

export const getInitialPlayerState = (): PlayerState => ({
  status: playerActions.START,
  watchlistStatus: playerActions.START,
})

const WATCHLIST_TYPES: ReadonlySet<string> = new Set([
  playerActions.GET_TEAM_WATCHLIST_PENDING,
  playerActions.GET_TEAM_WATCHLIST_SUCCESS,
  playerActions.GET_TEAM_WATCHLIST_FAILURE,
  playerActions.EDIT_TEAM_WATCHLIST_PENDING,
  playerActions.EDIT_TEAM_WATCHLIST_SUCCESS,
  playerActions.EDIT_TEAM_WATCHLIST_FAILURE,
])

// Videos are the player videos slice's own.
const VIDEO_TYPES: ReadonlySet<string> = new Set([
  playerActions.GET_PLAYER_VIDEOS_SUCCESS,
  playerActions.GET_VUZAZAD_STORY_VIDEOS_PENDING,
  playerActions.GET_VUZAZAD_STORY_VIDEOS_SUCCESS,
  playerActions.GET_VUZAZAD_STORY_VIDEOS_FAILURE,
  playerActions.SET_WATCHED_STORY_VIDEO_SUCCESS,
])

const reduce = sliceReducer<PlayerState>({
  initial: getInitialPlayerState,
  on: { [playerActions.PURGE_ALL]: getInitialPlayerState },
  statuses: Object.values(playerActions).filter(
    (type) => !WATCHLIST_TYPES.has(type) && !VIDEO_TYPES.has(type),
  ),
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

const watchlistOnForeground = pendingOnForeground(playerActions, [
  'GET_TEAM_WATCHLIST',
  'EDIT_TEAM_WATCHLIST',
])

const watchlistStatus = ({ watchlistStatus: held }: PlayerState, { type }: AppAction) => {
  if (type === appStateActions.FOREGROUND) return watchlistOnForeground[held] ?? held
  return WATCHLIST_TYPES.has(type) ? type : held
}

export const playerReducer = (
  state: PlayerState = getInitialPlayerState(),
  action: AppAction,
): PlayerState => {
  const next = reduce(state, action)
  const status = watchlistStatus(next, action)
  return status === next.watchlistStatus ? next : { ...next, watchlistStatus: status }
}
