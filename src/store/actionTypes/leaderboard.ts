/*
 * Types for starting, loading and purging the leaderboard's data.
 */
import { actionTypes, asyncActionTypes } from '@/util/actionTypes'

export const leaderboardActions = {
  ...actionTypes('LEADERBOARD_', ['START', 'PURGE_ALL']),
  ...asyncActionTypes('LEADERBOARD_', ['GET_LEADERBOARD']),
}
