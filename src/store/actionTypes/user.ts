/*
 * Types for the user's session and preferences. Success of any async operation here clears the
 * load cache.
 */
import { actionTypes, asyncActionTypes } from '@/util/actionTypes'

export const userActions = {
  ...actionTypes('USER_', [
    'START',
    'PURGE_ERRORS',
    'UPDATE_APP_TRACKING_REQUESTED',
    'UPDATE_CLOSED_CAPTIONING',
    'UPDATE_LANGUAGE',
    'UPDATE_MVPD_STATE',
  ]),
  ...asyncActionTypes('USER_', ['IMPERSONATE_USER', 'LOGIN', 'LOGOUT']),
}
