/*
 * Types for starting, loading and purging the draft times.
 */
import { actionTypes, asyncActionTypes } from '@/util/actionTypes'

export const draftTimesActions = {
  ...actionTypes('DRAFT_TIMES_', ['DRAFT_TIMES_START', 'PURGE_ALL']),
  ...asyncActionTypes('DRAFT_TIMES_', ['DRAFT_TIMES']),
}
