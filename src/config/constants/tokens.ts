import { leagueApi } from '../environment/hosts'

// For the league's other apps.

export const CLIENT_TOKEN_KEY = 'qor.clientToken'
export const SESSION_TOKEN_KEY = 'qor.sessionToken'
export const TOKEN_PROXY_URL = `${leagueApi}/v1/reroute`

/** In ms. */
export const MAX_TOKEN_TIMEOUT = 10000
