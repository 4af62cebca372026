/*
 * Loads a leaderboard without a token, and turns a reply that has no game into a failed load
 * instead of an empty success.
 */
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { leaderboardActions } from '@/store/actionTypes/leaderboard'
import { asyncAction } from '@/store/asyncAction'
import { operationTypes } from '@/store/operationTypes'
import { Leaderboard } from '../services/Leaderboard'

export const purgeAll = () => ({ type: leaderboardActions.PURGE_ALL })

/** Loads the best teams of all leagues in a tournament. */
export const getLeaderboard = asyncAction({
  types: operationTypes(leaderboardActions, 'GET_LEADERBOARD'),
  withToken: false,
  call: async (params: Parameters<typeof Leaderboard.leaderboard>[0]) => {
    const reply = await Leaderboard.leaderboard(params)
    // Either the current season's game or the first one will do; just a reply with neither is
    // refused.
    if (getCurrentSeasonOrFirstGame(reply)) return reply
    throw new Error('getLeaderboard missing games')
  },
  failure: 'silent',
})
