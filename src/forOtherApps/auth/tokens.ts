import { readTokenPayload } from '@/auth/tokenPayload'
import { leagueApi } from '@/config/environment/hosts'

export const CLIENT_TOKEN_KEY = 'qor.clientToken'
export const SESSION_TOKEN_KEY = 'qor.sessionToken'
export const TOKEN_PROXY_URL = `${leagueApi}/v1/reroute`

/** In ms. */
export const MAX_TOKEN_TIMEOUT = 10000

/** Whether a token expired more than `leeway` ms ago, by this device's clock. */
export const isTokenExpired = (token: string, leeway: number): boolean =>
  Number(readTokenPayload(token).exp) * 1000 <= Date.now() - leeway
