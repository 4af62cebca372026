import { getCurrentSeasonGame } from '@/domain/replies/gamesEnvelope'
import { gameActions } from '@/store/actionTypes/game'
import { createApiThunk } from '@/store/apiThunk'
import { asyncAction } from '@/store/asyncAction'
import { type OperationOf, operationTypes } from '@/store/operationTypes'
import { isRecord } from '@/util/values'
import { Game } from '../services/Game'
import { replyAlone } from './operation'

// Data that is the same for all leagues. It loads without a token.

export const purgeAll = () => ({ type: gameActions.PURGE_ALL })

const gameOperation = (operation: OperationOf<typeof gameActions>) =>
  operationTypes(gameActions, operation)

/** Loads roster slots, position categories and kinds of statistics as one game record. */
export const getGameRosterSlotsAndStats = asyncAction({
  types: gameOperation('GET_GAME_ROSTERSLOTS_AND_STATS'),
  withToken: false,
  call: async () => {
    const [slotsReply, statsReply] = await Promise.all([Game.rosterSlots(), Game.stats()])
    const slotsGame = getCurrentSeasonGame(slotsReply)
    const statsGame = getCurrentSeasonGame(statsReply)
    if (!slotsGame?.rosterSlots) throw new Error('GameRosterSlots missing game state')
    if (!slotsGame.positionCategories) throw new Error('GameRosterSlots positionCategories missing')
    if (!statsGame?.stats) throw new Error('GameStats missing game stats config')
    const gameId = String(slotsGame.gameId || statsGame.gameId || '')
    const games = { [gameId]: { ...slotsGame, ...statsGame } }
    return { ...(isRecord(slotsReply) && slotsReply), games }
  },
  toPayload: replyAlone,
})

/** Loads the options and defaults of all league settings. */
export const getGameSettings = asyncAction({
  types: gameOperation('GET_GAME_SETTINGS'),
  withToken: false,
  call: async () => {
    const reply = await Game.settings()
    if (getCurrentSeasonGame(reply)?.settings) return reply
    throw new Error('gameSettings missing settings')
  },
  toPayload: replyAlone,
})

/** Loads the notifications that users can choose for a team. */
export const getGameNotifications = asyncAction({
  types: gameOperation('GET_GAME_NOTIFICATIONS'),
  withToken: false,
  call: () => Game.notifications(),
  toPayload: replyAlone,
})

/** Loads the season's state: the current week, live games and whether registration is open. */
export const getState = asyncAction({
  types: gameOperation('GET_STATE'),
  withToken: false,
  call: async () => {
    const reply = await Game.state()
    // Without a state the slice wouldn't change, and screens would wait for ever.
    if (getCurrentSeasonGame(reply)?.state) return reply
    throw new Error('state data error')
  },
  toPayload: replyAlone,
  failure: 'report',
})

/**
 * Like `getState`, but quietly and at most every ten seconds. The first view reuses the load of
 * start-up.
 */
export const getRecentState = () =>
  createApiThunk({
    key: gameActions.GET_STATE_SUCCESS,
    thunk: getState(undefined, { quietly: true }),
  })
