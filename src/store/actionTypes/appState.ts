/*
 * The last three types also serve as values of `appState.status`.
 */
import { actionTypes } from '@/util/actionTypes'

export const appStateActions = actionTypes('APP_STATE_', [
  'START',
  'BACKGROUND',
  'FOREGROUND',
  'INACTIVE',
])
