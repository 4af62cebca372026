/*
 * Types for a team's settings, alerts, logos and managers. Settings have separate "_V3" operations
 * for both loading and editing.
 */
import { actionTypes, asyncActionTypes } from '@/util/actionTypes'

export const teamActions = {
  ...actionTypes('TEAM_', ['START', 'PURGE_ALL', 'PURGE_ERRORS', 'WANT_ALERTS']),
  ...asyncActionTypes('TEAM_', [
    'GET_LEAGUE_TEAM_SETTINGS',
    'GET_LEAGUE_TEAM_SETTINGS_V3',
    'EDIT_LEAGUE_TEAM_SETTINGS',
    'EDIT_LEAGUE_TEAM_SETTINGS_V3',
    'EDIT_LEAGUE_TEAM_ALERTS',
    'GET_TEAM_LOGOS',
    'INVITE_TEAM_MANAGER',
    'REMOVE_TEAM_MANAGER',
  ]),
}
