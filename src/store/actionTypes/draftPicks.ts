/*
 * Types for loading draft picks, their alert and purging them.
 */
import { actionTypes, asyncActionTypes } from '@/util/actionTypes'

export const draftPicksActions = {
  ...actionTypes('DRAFT_PICKS_', ['START', 'HIDE_ALERT', 'SHOW_ALERT', 'PURGE_ALL']),
  ...asyncActionTypes('DRAFT_PICKS_', ['GET_DRAFT_PICKS']),
}
