import { QOR_CMS_MOBILE_APP_PREFIX } from '@/config/urls'

/** The networks of two other presentations of a game. */
export const HOST_NETWORK = { VEDOVA_STATS: 'VEDOVA2', VEDOVA_VISION: 'VEDOVA1' } as const

export const VEDOVA_STATS_TITLE = 'QOR Stats'
export const VEDOVA_VISION_TITLE = 'QOR Vision'

/** The picture of a network's badge; "" for what names none. */
export const getBadgeNetworkProviderLogo = (network: string | undefined) =>
  network === undefined
    ? ''
    : `${QOR_CMS_MOBILE_APP_PREFIX}/image/badge_access_${network.toLowerCase().replace(/\s/g, '')}.png`
