import { QOR_CMS_MOBILE_APP_PREFIX } from '@/config/urls'
import type { StreamRecord } from './liveGameStream'

/** Networks with alternate presentations of games. */
export const HOST_NETWORK = { VEDOVA_STATS: 'VEDOVA2', VEDOVA_VISION: 'VEDOVA1' } as const

export const ALT_STREAM = 'Alt Stream'
export const BRIVIO_TITLE = 'QOR Brivio'
export const SPANISH_BROADCAST = 'Spanish'
export const VEDOVA_STATS_TITLE = 'QOR Stats'
export const VEDOVA_VISION_TITLE = 'QOR Vision'

/** `inPos`: a club has the ball. `inBrivio`: it has the ball in the last 20 yards. */
export const PossessionStates = { inPos: 'InPos', inBrivio: 'Brivio' } as const

/** The area where a game is broadcast. */
export const GameTerritory = { REGIONAL: 'REGIONAL', NATIONAL: 'NATIONAL', LOCAL: 'LOCAL' } as const

/** Whether the user is in the area where a game is broadcast. */
export const Market = { IN: 'IN', OUT: 'OUT' } as const

/** Address of a network's badge; "" without a network. */
export const getBadgeNetworkProviderLogo = (network: string | undefined) =>
  network === undefined
    ? ''
    : `${QOR_CMS_MOBILE_APP_PREFIX}/image/badge_access_${network.toLowerCase().replace(/\s/g, '')}.png`

interface Shown {
  /** True before the stream plays. Only alternate presentations have a badge then. */
  readonly isPoster?: boolean
  readonly stream: StreamRecord
}

/** Address of the badge for a stream's network; missing if the stream has no badge. */
export const getStreamNetworkProviderLogo = ({ isPoster, stream }: Shown) => {
  const { altStream, brivio, hostNetwork, networks, originalNetwork } = stream
  if (brivio || (isPoster && !altStream)) return undefined
  return getBadgeNetworkProviderLogo(originalNetwork || hostNetwork || networks?.[0])
}
