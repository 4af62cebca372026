/*
 * Types for three kinds of errors; RESET also clears cached loads.
 */
import { actionTypes } from '@/util/actionTypes'

export const errorActions = actionTypes('ERROR_', [
  'APP_ERROR',
  'NETWORK_ERROR',
  'RESET',
  'SERVER_ERROR',
])
