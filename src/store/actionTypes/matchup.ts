/*
 * Types for matchups, recaps and scoreboards. PURGE_ERRORS has no prefix, unlike its namesakes
 * elsewhere.
 */
import { actionTypes, asyncActionTypes } from '@/util/actionTypes'

export const matchupActions = {
  ...actionTypes('MATCHUP_', ['START', 'PURGE_ALL']),
  ...asyncActionTypes('MATCHUP_', [
    'GET_GAME_MATCHUP',
    'GET_GAME_MATCHUP_RECAP',
    'GET_GAME_SCOREBOARD',
  ]),
  ...actionTypes('', ['PURGE_ERRORS']),
}
