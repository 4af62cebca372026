import { leagueSite, setting } from './environment/hosts'

/** The folder with the app's pictures on the league's website. */
export const QOR_CMS_MOBILE_APP_PREFIX = setting(
  'CMS_MOBILE_APP_PREFIX',
  `${leagueSite}/mobile-app`,
)
export const MVPD_SCREEN_PROMO_ASSET_URL = setting(
  'MVPD_PROMO_ASSET_URL',
  `${QOR_CMS_MOBILE_APP_PREFIX}/image/tv-provider-promo.png`,
)
export const MVPD_SCREEN_PROMO_BRIVIO_URL = setting('BRIVIO_PAGE_URL', `${leagueSite}/brivio/`)
