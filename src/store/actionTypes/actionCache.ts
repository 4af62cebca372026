/*
 * Names the steps of a cached load, and FORGET for all.
 */
import { actionTypes } from '@/util/actionTypes'

export const actionCacheActions = actionTypes('ACTION_CACHE_', [
  'PENDING',
  'SUCCESS',
  'CLEAR',
  'FORGET',
])
