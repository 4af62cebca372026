/*
 * Types for loading games, scores, the schedule and teams, and for purging them.
 */
import { actionTypes, asyncActionTypes } from '@/util/actionTypes'

export const qorActions = {
  ...actionTypes('QOR_', ['START', 'PURGE_ALL']),
  ...asyncActionTypes('QOR_', [
    'GET_GAMES',
    'GET_CURRENT_WEEK_GAMES',
    'GET_GAME_SCORES',
    'GET_QOR_SCHEDULE',
    'GET_PAVIX_QOR_TEAMS',
  ]),
}
