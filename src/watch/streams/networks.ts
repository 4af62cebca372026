import { QOR_CMS_MOBILE_APP_PREFIX } from '@/config/urls'
import type { StreamRecord } from './liveGameStream'

/** The networks of two other presentations of a game. */
export const HOST_NETWORK = { VEDOVA_STATS: 'VEDOVA2', VEDOVA_VISION: 'VEDOVA1' } as const

export const ALT_STREAM = 'Alt Stream'
export const BRIVIO_TITLE = 'QOR Brivio'
export const SPANISH_BROADCAST = 'Spanish'
export const VEDOVA_STATS_TITLE = 'QOR Stats'
export const VEDOVA_VISION_TITLE = 'QOR Vision'

/** Who has the ball, or what the whip-around channel shows of a game. */
export const PossessionStates = { inPos: 'InPos', inBrivio: 'Brivio' } as const

/** In which part of the country a game is shown. */
export const GameTerritory = { REGIONAL: 'REGIONAL', NATIONAL: 'NATIONAL', LOCAL: 'LOCAL' } as const

/** Whether the viewer is where a game is shown. */
export const Market = { IN: 'IN', OUT: 'OUT' } as const

/** The picture of a network's badge; "" for what names none. */
export const getBadgeNetworkProviderLogo = (network: string | undefined) =>
  network === undefined
    ? ''
    : `${QOR_CMS_MOBILE_APP_PREFIX}/image/badge_access_${network.toLowerCase().replace(/\s/g, '')}.png`

interface Shown {
  /** Before the stream plays; then only other presentations are told apart. */
  readonly isPoster?: boolean
  readonly stream: StreamRecord
}

/** The badge of the network that shows a stream. */
export const getStreamNetworkProviderLogo = ({ isPoster, stream }: Shown) => {
  const { altStream, brivio, hostNetwork, networks, originalNetwork } = stream
  if (brivio || (isPoster && !altStream)) return undefined
  return getBadgeNetworkProviderLogo(originalNetwork || hostNetwork || networks?.[0])
}
