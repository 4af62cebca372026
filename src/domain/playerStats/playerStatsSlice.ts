import { playerActions } from '@/store/actionTypes/player'
import { playerStatsActions } from '@/store/actionTypes/playerStats'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'
import type { PlayerStatsState } from './types'

export const getInitialPlayerStatsState = (): PlayerStatsState => ({
  status: playerStatsActions.START,
})

export const playerStatsReducer = sliceReducer<PlayerStatsState>({
  initial: getInitialPlayerStatsState,
  on: { [playerStatsActions.PURGE_ALL]: getInitialPlayerStatsState },
  statuses: [
    ...Object.values(playerStatsActions),
    playerActions.GET_PLAYER_DETAILS_PENDING,
    playerActions.GET_PLAYER_DETAILS_SUCCESS,
    playerActions.GET_PLAYER_DETAILS_FAILURE,
    playerActions.REFRESH_PLAYER_PROFILE_PENDING,
    playerActions.REFRESH_PLAYER_PROFILE_SUCCESS,
    playerActions.REFRESH_PLAYER_PROFILE_FAILURE,
  ],
  foreground: {
    ...pendingOnForeground(playerStatsActions, [
      'GET_PLAYER_STATS_WEEK_PROJECTED_STATS',
      'GET_PLAYER_STATS_WEEK_STATS',
      'GET_PLAYER_STATS_WEEK_LIVE_PROJECTED_STATS',
    ]),
    ...pendingOnForeground(playerActions, ['GET_PLAYER_DETAILS', 'REFRESH_PLAYER_PROFILE']),
  },
})
