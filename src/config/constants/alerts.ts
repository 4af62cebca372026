// For the league's other apps. Nothing in this app dispatches these actions.
export const LOAD_ALERTS = 'LOAD_ALERTS'
export const SET_QOR_ALERT = 'SET_QOR_ALERT'
export const SET_TEAM_ALERT = 'SET_TEAM_ALERT'
export const SET_ONE_SIGNAL_USER_ID = 'SET_ONE_SIGNAL_USER_ID'
export const SET_DEBUG_TAG = 'SET_DEBUG_TAG'
export const SET_SHOWED_ALERTS_PROMPT = 'SET_SHOWED_ALERTS_PROMPT'

/** In ms. */
export const MAX_TAGS_TIMEOUT = 3000
