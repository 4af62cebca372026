/*
 * Types for loading, reordering, deleting and rebudgeting waiver requests, and for purging them.
 */
import { actionTypes, asyncActionTypes } from '@/util/actionTypes'

export const waiverActions = {
  ...actionTypes('WAIVER_', ['START', 'PURGE_ALL']),
  ...asyncActionTypes('WAIVER_', [
    'DELETE_WAIVER_REQUEST',
    'EDIT_WAIVER_REQUEST_BUDGET',
    'GET_WAIVER_REQUESTS',
    'REORDER_WAIVER_REQUESTS',
  ]),
}
