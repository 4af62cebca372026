/*
 * Types for loading, editing and optimizing a roster, and purging it or its errors.
 */
import { actionTypes, asyncActionTypes } from '@/util/actionTypes'

export const teamRosterActions = {
  ...actionTypes('TEAM_ROSTER_', ['START', 'PURGE_ALL', 'PURGE_ERRORS']),
  ...asyncActionTypes('TEAM_ROSTER_', ['GET_TEAM_ROSTER', 'EDIT_TEAM_ROSTER', 'OPTIMIZE_LINEUP']),
}
