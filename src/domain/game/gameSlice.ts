import { getCurrentSeasonGame } from '@/domain/replies/gamesEnvelope'
import { gameActions } from '@/store/actionTypes/game'
import { playerStatsActions } from '@/store/actionTypes/playerStats'
import { textOfError } from '@/store/errors'
import { operations, sliceReducer } from '@/store/sliceReducer'
import { keepUnchanged } from '@/util/deepMerge'
import type { ReplyRecord } from '@/util/shapeRecord'
import {
  reduceGameConfig,
  reduceGameSettings,
  reducePushNotifications,
  shapeVuzazadGame,
} from './gameRecords'

/** The season's week and flags. The backend can leave out any of them. */
export type VuzazadGameState = Partial<NonNullable<ReturnType<typeof shapeVuzazadGame>>>

/** Data of the season that is the same for every league. */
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
 * A reply without a current game changes nothing. Unchanged records stay the same objects, because
 * new ones would lay out every lineup again each time the roster slots load.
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

/** After a return from the background, a load that was running can start again. */
const load = { pending: withoutError, failure: withError, onReturn: gameActions.START }

export const gameReducer = sliceReducer<GameState>({
  initial: getInitialGameState,
  operations: operations(gameActions, {
    GET_GAME_ROSTERSLOTS_AND_STATS: {
      ...load,
      success: fromGame((game) => ({ vuzazadConfig: reduceGameConfig(game) })),
    },
    GET_GAME_NOTIFICATIONS: {
      ...load,
      success: fromGame((game) => ({ pushNotifications: reducePushNotifications(game) })),
    },
    GET_GAME_SETTINGS: {
      ...load,
      success: fromGame((game) => ({ settings: reduceGameSettings(game) })),
    },
    GET_STATE: { success: takeSeason, failure: withError, onReturn: gameActions.START },
  }),
  on: {
    // The reply with the week's statistics also has the season's state.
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
})
