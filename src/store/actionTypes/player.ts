/*
 * Types for loading player data, changing rosters and watchlists, and proposing trades. Operations
 * with and without "_V3" are separate, so a reducer has to handle the one that its load really
 * uses.
 */
import { actionTypes, asyncActionTypes } from '@/util/actionTypes'

export const playerActions = {
  ...actionTypes('PLAYER_', [
    'START',
    'ADD_RECENTLY_COMPARED_PLAYERS',
    'PURGE_ALL',
    'PURGE_PLAYER_DETAILS',
    'SET_WATCHED_STORY_VIDEO_SUCCESS',
  ]),
  ...asyncActionTypes('PLAYER_', [
    'ADD_PLAYER',
    'DROP_PLAYER',
    'GET_LEAGUE_PLAYERS_V3',
    'GET_PLAYERS',
    'GET_PLAYERS_V3',
    'GET_PLAYER_DETAILS',
    'GET_PLAYERS_POSTS',
    'GET_PLAYER_OUTLOOK',
    'GET_PLAYER_RESEARCH',
    'GET_VUZAZAD_STORY_VIDEOS',
    'GET_PLAYER_VIDEOS',
    'GET_TOP_PLAYERS',
    'GET_TEAM_WATCHLIST',
    'EDIT_TEAM_WATCHLIST',
    'PROPOSE_TRADE',
    'REFRESH_PLAYER_PROFILE',
  ]),
}
