import { androidPlayStoreLink } from '@/config/environment/constants'
import { leagueApi, setting, storePage } from '@/config/environment/hosts'

/** Matches addresses of older articles. */
export const ALFRESCO_ID_REGEX = /\/0ap\d+/

export const domainId = 100
export const networkScheduleUrl = `${leagueApi}/feeds-rs/networkSchedules/now.json`

/** The app's page in the store for iPhones. */
export const iOSAppStoreLink = setting('IOS_STORE_LINK', androidPlayStoreLink)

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
