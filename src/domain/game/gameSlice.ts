import { getCurrentSeasonGame } from '@/api/vuzazad/gamesEnvelope'
import { gameActions } from '@/store/actionTypes/game'
import { playerStatsActions } from '@/store/actionTypes/playerStats'
import { textOfError } from '@/store/errors'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'
import { keepUnchanged } from '@/util/deepMerge'
import type { ReplyRecord } from '@/util/shapeRecord'
import {
  reduceGameConfig,
  reduceGameSettings,
  reducePushNotifications,
  shapeVuzazadGame,
} from './gameRecords'

/** The season's week and switches; the backend may leave out any of them. */
export type VuzazadGameState = Partial<NonNullable<ReturnType<typeof shapeVuzazadGame>>>

/** What the backend says of the season as a whole, the same for every league. */
export interface GameState {
  readonly status: string
  readonly error?: string
  readonly vuzazad?: VuzazadGameState | null
  readonly vuzazadConfig?: ReturnType<typeof reduceGameConfig> | null
  readonly settings?: ReturnType<typeof reduceGameSettings>
  readonly pushNotifications?: ReturnType<typeof reducePushNotifications> | null
}

export const getInitialGameState = (): GameState => ({ status: gameActions.START })

const withoutError = ({ error: _cleared, ...state }: GameState): GameState => state
const withError = (state: GameState, error: unknown) => ({ ...state, error: textOfError(error) })

/**
 * Takes something of the reply's current game; a reply without one changes nothing. What is the
 * same stays the very same: each roster load brings the slots, and every lineup is laid out by them.
 */
const fromGame =
  (take: (game: ReplyRecord) => Partial<GameState>) => (state: GameState, reply: unknown) => {
    const game = getCurrentSeasonGame(reply)
    return game ? keepUnchanged(state, { ...state, ...take(game) }) : null
  }

const takeSeason = (state: GameState, reply: unknown) => {
  const vuzazad = shapeVuzazadGame(reply)
  return vuzazad ? { ...state, vuzazad: keepUnchanged(state.vuzazad, vuzazad) } : null
}

export const gameReducer = sliceReducer<GameState>({
  initial: getInitialGameState,
  on: {
    [gameActions.GET_GAME_ROSTERSLOTS_AND_STATS_PENDING]: withoutError,
    [gameActions.GET_GAME_ROSTERSLOTS_AND_STATS_SUCCESS]: fromGame((game) => ({
      vuzazadConfig: reduceGameConfig(game),
    })),
    [gameActions.GET_GAME_ROSTERSLOTS_AND_STATS_FAILURE]: withError,
    [gameActions.GET_GAME_NOTIFICATIONS_PENDING]: withoutError,
    [gameActions.GET_GAME_NOTIFICATIONS_SUCCESS]: fromGame((game) => ({
      pushNotifications: reducePushNotifications(game),
    })),
    [gameActions.GET_GAME_NOTIFICATIONS_FAILURE]: withError,
    [gameActions.GET_GAME_SETTINGS_PENDING]: withoutError,
    [gameActions.GET_GAME_SETTINGS_SUCCESS]: fromGame((game) => ({
      settings: reduceGameSettings(game),
    })),
    [gameActions.GET_GAME_SETTINGS_FAILURE]: withError,
    [gameActions.GET_STATE_SUCCESS]: takeSeason,
    [gameActions.GET_STATE_FAILURE]: withError,
    // The week's statistics bring the season's state along.
    [playerStatsActions.GET_PLAYER_STATS_WEEK_STATS_SUCCESS]: (
      state,
      { statsResponse }: { readonly statsResponse: unknown },
    ) => takeSeason(state, statsResponse),
    [gameActions.PURGE_ALL]: (state) => ({
      ...withoutError(state),
      pushNotifications: null,
      vuzazad: null,
      vuzazadConfig: null,
    }),
  },
  statuses: [gameActions.GET_STATE_PENDING],
  foreground: pendingOnForeground(
    gameActions,
    ['GET_GAME_ROSTERSLOTS_AND_STATS', 'GET_GAME_NOTIFICATIONS', 'GET_GAME_SETTINGS', 'GET_STATE'],
    gameActions.START,
  ),
})
