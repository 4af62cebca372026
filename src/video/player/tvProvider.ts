import type { ClientInfo } from './playerSettings'

/** The TV provider with whom the viewer is signed in. */
export const tvProviderOf = (getClientInfo: (() => ClientInfo) | undefined) => {
  const authentication = getClientInfo?.().mvpd?.authentication
  return Number(authentication?.expires ?? 0) > Date.now() ? authentication : undefined
}
