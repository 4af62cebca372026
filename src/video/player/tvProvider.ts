import type { ClientInfo } from './playerSettings'

/** The TV provider that the user is signed in with, unless the sign-in has expired. */
export const tvProviderOf = (getClientInfo: (() => ClientInfo) | undefined) => {
  const authentication = getClientInfo?.().mvpd?.authentication
  return Number(authentication?.expires ?? 0) > Date.now() ? authentication : undefined
}
