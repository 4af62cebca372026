/*
 * LIST_START carries its prefix in its name, hence the empty one.
 */
import { actionTypes, asyncActionTypes } from '@/util/actionTypes'

export const listActions = {
  ...actionTypes('', ['LIST_START']),
  ...asyncActionTypes('LIST_', ['GET_LIST']),
}
