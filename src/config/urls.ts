import { pageHost } from '@/platform/network/server'
import { androidPlayStoreLink } from './environment/constants'
import { leagueSite, setting, storePage } from './environment/hosts'

const BANNER_CAMPAIGN = 'icampaign=qor_mobile_vuzazad_banner'

/** Links to the app itself and to social apps, with their store pages. */
export const URLS = {
  vuzazadScheme: `qorff://?${BANNER_CAMPAIGN}`,
  twitterScheme: 'twitter://user?screen_name',
  facebookScheme: 'fb://profile',
  instagramScheme: 'instagram://user?username',
  snapchatScheme: 'snapchat://add',
  store: {
    vuzazad: `${androidPlayStoreLink}&${BANNER_CAMPAIGN}`,
    twitter: storePage('com.twitter.android'),
    facebook: storePage('com.facebook.katana'),
    instagram: storePage('com.instagram.android'),
    snapchat: storePage('com.snapchat.android'),
  },
} as const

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

const PRODUCTION_HOST = setting('PRODUCTION_SITE_HOST', 'www.qor.example')
const STAGING_TAG_HOST = setting('STAGING_TAG_HOST', 'tags-stage')

const DEVELOPMENT_MARKS = [
  'localhost',
  'dev',
  'int-',
  'integration-',
  'stage-',
  'staging-',
  STAGING_TAG_HOST,
]

/** Whether `hostName` is a development site. Default: the site that the app runs on. */
export const isLeagueSiteDev = (hostName = '', forceProduction = false): boolean => {
  const host = hostName || pageHost()
  return (
    !forceProduction &&
    !host.includes(PRODUCTION_HOST) &&
    DEVELOPMENT_MARKS.some((mark) => host.includes(mark))
  )
}
