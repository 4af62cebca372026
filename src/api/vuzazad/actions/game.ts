import { gameActions } from '@/store/actionTypes/game'
import { createApiThunk } from '@/store/apiThunk'
import { asyncAction, type Manner } from '@/store/asyncAction'
import { type OperationOf, operationTypes } from '@/util/actionTypes'
import { isRecord } from '@/util/values'
import { getCurrentSeasonGame } from '../gamesEnvelope'
import { Game } from '../services/Game'
import { replyAlone } from './operation'

// What is the same for every league: all of it loads without a token.

export const purgeAll = () => ({ type: gameActions.PURGE_ALL })

const gameOperation = (operation: OperationOf<typeof gameActions>) =>
  operationTypes(gameActions, operation)

/** Roster slots, position categories and statistics, joined in one game record. */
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

/** The options and the defaults of every league setting. */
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

/** The notifications that a team can switch on. */
export const getGameNotifications = asyncAction({
  types: gameOperation('GET_GAME_NOTIFICATIONS'),
  withToken: false,
  call: () => Game.notifications(),
  toPayload: replyAlone,
})

/** The season's present week, and what is open or being played. */
export const getState = asyncAction({
  types: gameOperation('GET_STATE'),
  withToken: false,
  call: async () => {
    const reply = await Game.state()
    // The slice would ignore it and its readers wait for ever.
    if (getCurrentSeasonGame(reply)?.state) return reply
    throw new Error('state data error')
  },
  toPayload: replyAlone,
  failure: 'report',
})

/** The same for the first view, which opens with what start-up has brought. */
export const getRecentState = (manner?: Manner) =>
  createApiThunk({
    key: gameActions.GET_STATE_SUCCESS,
    manner,
    thunk: getState(undefined, manner),
  })
