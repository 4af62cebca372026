import { QOR_CMS_MOBILE_APP_PREFIX } from '@/config/urls'

/** Networks with alternate presentations of games. */
export const HOST_NETWORK = { VEDOVA_STATS: 'VEDOVA2', VEDOVA_VISION: 'VEDOVA1' } as const

export const ALT_STREAM = 'Alt Stream'
export const BRIVIO_TITLE = 'QOR Brivio'
export const SPANISH_BROADCAST = 'Spanish'
export const VEDOVA_STATS_TITLE = 'QOR Stats'
export const VEDOVA_VISION_TITLE = 'QOR Vision'

/** Address of a network's badge; "" without a network. */
export const getBadgeNetworkProviderLogo = (network: string | undefined) =>
  network === undefined
    ? ''
    : `${QOR_CMS_MOBILE_APP_PREFIX}/image/badge_access_${network.toLowerCase().replace(/\s/g, '')}.png`
