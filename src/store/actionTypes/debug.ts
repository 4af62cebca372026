/*
 * Types for switching the environment, time travel and video ads.
 */
import { actionTypes } from '@/util/actionTypes'

export const debugActions = actionTypes('DEBUG_', [
  'SET_ENVIRONMENT_START',
  'SET_ENVIRONMENT_PENDING',
  'SET_ENVIRONMENT_SUCCESS',
  'UPDATE_TIME_TRAVEL',
  'UPDATE_VIDEO_ADS',
])
