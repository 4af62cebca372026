/*
 * Types for starting content and loading the mixed content.
 */
import { actionTypes, asyncActionTypes } from '@/util/actionTypes'

export const contentActions = {
  ...actionTypes('CONTENT_', ['START']),
  ...asyncActionTypes('CONTENT_', ['GET_MIXED']),
}
