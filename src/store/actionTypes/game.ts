/*
 * Types for loading a game's state, settings, notifications and roster slots, and for purging
 * them.
 */
import { actionTypes, asyncActionTypes } from '@/util/actionTypes'

export const gameActions = {
  ...actionTypes('GAME_', ['START', 'PURGE_ALL']),
  ...asyncActionTypes('GAME_', [
    'GET_GAME_ROSTERSLOTS_AND_STATS',
    'GET_GAME_ROSTERSLOTS_STATS_AND_SETTINGS',
    'GET_GAME_NOTIFICATIONS',
    'GET_GAME_SETTINGS',
    'GET_STATE',
  ]),
}
