/*
 * Types for update timestamps of trades and waivers, and alerts.
 */
import { actionTypes } from '@/util/actionTypes'

export const flowActions = actionTypes('FLOW_', [
  'START',
  'SET_TRADES_UPDATED_TIMESTAMP',
  'SET_WAIVERS_UPDATED_TIMESTAMP',
  'HIDE_ALERT',
  'SHOW_ALERT',
  'PURGE_ALL',
])
