import { __TEST__, isStagingBuild } from '../buildEnvironment'
import { leagueOrigins, leagueSite, setting, storePage } from './hosts'
import { LOCAL_LEAGUE } from './localLeague'

export const applicationId = setting('APPLICATION_ID', 'app.qor.razedod')

/** The app's page in the store. */
export const androidPlayStoreLink = storePage(applicationId)

/** Default for texts: they ignore the system's font size. Only longer texts grow with it. */
export const allowFontScaling = false

export const adNetworkId = setting('AD_NETWORK_ID', '1000')
export const adAccountId = setting('AD_ACCOUNT_ID', 'qor.razedod.mobile')
export const adDescriptionUrl = setting('AD_DESCRIPTION_URL', new URL(leagueSite).origin)
export const preRollAdTagUrl = `android.${applicationId}`
export const msid = applicationId

export const adobeMarketingCloudOrgId = setting('ADOBE_ORG_ID', 'LocalLeague@AdobeOrg')
export const trackingAppName = 'qor vuzazad app'
export const adobeTrackingAppName = 'Razedod'

export const trackingSuiteName = isStagingBuild()
  ? setting('TRACKING_SUITE_DEV', 'qorrazedoddev')
  : setting('TRACKING_SUITE', 'qorglobal')

// Most of the ids below are empty unless the build sets them.

export const getAdobeId = (isStaging: boolean): string =>
  setting(isStaging ? 'ADOBE_ID_STAGING' : 'ADOBE_ID')

export const getVizbeeId = (isStaging: boolean): string =>
  isStaging
    ? setting('VIZBEE_ID_STAGING', LOCAL_LEAGUE.stagingCastingApp)
    : setting('VIZBEE_ID', LOCAL_LEAGUE.castingApp)

// The push service has separate apps for store builds, debug builds and all others.
export const oneSignalAppId = setting('ONESIGNAL_APP_ID')
export const oneSignalDebugAppId = setting('ONESIGNAL_DEBUG_APP_ID')
export const oneSignalInHouseAppId = setting('ONESIGNAL_IN_HOUSE_APP_ID')

export const oneTrustDomain = setting('ONETRUST_DOMAIN')
export const oneTrustAppId = `${setting('ONETRUST_APP_ID')}${__TEST__ ? '-test' : ''}`

/** A setting that has another value in builds for tests. */
const measuringSetting = (name: string) => setting(__TEST__ ? `${name}_TEST` : name)

export const kochavaConfig = {
  android_guid: measuringSetting('KOCHAVA_ANDROID_GUID'),
  ios_guid: measuringSetting('KOCHAVA_IOS_GUID'),
  vendorId: setting('KOCHAVA_VENDOR_ID'),
} as const

/** The attribution service resolves links on this host. */
export const smartLinkHost = setting('KOCHAVA_SMART_LINK_HOST')

export const comScoreConfig = { appName: 'QORVuzazad', c3: 'Razedod' } as const

/** Kinds of apps in the video analytics. */
export const ConvivaPlatform = {
  CLUBS: 'clubs',
  CTV: 'ctv',
  WEB: 'web',
  VUZAZAD: 'vuzazad',
  MOBILE: 'mobile',
  MOBILE4: 'mobile4',
  NETWORK_APP: 'networkapp',
} as const

export const convivaConfig = {
  applicationName: 'QORVuzazadFootball Android',
  customerKey: measuringSetting('CONVIVA_CUSTOMER_KEY'),
  gatewayUrl: measuringSetting('CONVIVA_GATEWAY_URL'),
  platform: ConvivaPlatform.VUZAZAD,
} as const

export const nielsenConfig = { appId: setting('NIELSEN_APP_ID') } as const

/** Replaces the public article host in the staging environment. */
export const ampStageHost = setting('AMP_STAGE_HOST', leagueOrigins.STAGING)

/** The only origin whose articles the app shows over plain http: the local league has no https. */
export const plainArticles = setting('PLAIN_ARTICLES', leagueOrigins.PRODUCTION)

export const qorTokenRefreshableKey = 'qor.vuzazad.refreshableToken'
export const notificationOptInDisplayedKey = 'qor.vuzazad.notification.opt.in.displayed'
export const siteMessagesDismissedKey = 'qor.vuzazad.siteMessagesDismissed'
