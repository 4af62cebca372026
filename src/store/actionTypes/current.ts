/*
 * Types for requesting the season and following its load.
 */
import { actionTypes, asyncActionTypes } from '@/util/actionTypes'

export const currentActions = {
  ...actionTypes('CURRENT_', ['GET_SEASON_START']),
  ...asyncActionTypes('CURRENT_', ['GET_SEASON']),
}
