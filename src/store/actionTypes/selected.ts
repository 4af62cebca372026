/*
 * Types for choosing the league and week, and purging both.
 */
import { actionTypes } from '@/util/actionTypes'

export const selectedActions = actionTypes('SELECTED_', [
  'START',
  'SET_LEAGUE_ID',
  'SET_WEEK',
  'PURGE_ALL',
])
