import { serverOrigin } from '@/platform/network/server'
import { buildSetting } from '@/platform/system/buildSettings'
import { LOCAL_LEAGUE } from './localLeague'

/** A setting of this build; without one, the app belongs to the local league. */
export const setting = (name: string, fallback = ''): string =>
  buildSetting(`EXPO_PUBLIC_${name}`, fallback)

const league = serverOrigin()

export const leagueOrigins = {
  PRODUCTION: league,
  STAGING: `${league}${LOCAL_LEAGUE.stagingPath}`,
} as const

/** The league's API, for what doesn't depend on the chosen environment. */
export const leagueApi = setting('LEAGUE_API', league)

/** The league's public web site, and the domain that tells its pages from others. */
export const leagueSite = setting('LEAGUE_SITE', `${league}${LOCAL_LEAGUE.sitePath}`)
export const leagueSiteDomain = setting('LEAGUE_SITE_DOMAIN', new URL(leagueSite).hostname)

/** The page where users can request their data or have it deleted. */
export const privacyRequests = setting('PRIVACY_REQUESTS', `${leagueSite}/privacy-choices`)

/** Static files, and pictures scaled on request. */
export const cdnStaticDomain = setting('CDN_STATIC_DOMAIN', league)
export const cdnDomain = setting('CDN_DOMAIN', league)

/** The files of videos, which are named by their playback ids. */
export const videoFiles = {
  PRODUCTION: setting('VIDEO_FILES', `${leagueOrigins.PRODUCTION}/videos/files`),
  STAGING: setting('STAGING_VIDEO_FILES', `${leagueOrigins.STAGING}/videos/files`),
} as const

const storePages = setting('STORE_PAGES', `${leagueSite}/store?id=`)

/** An app's page in the store of the system's apps. */
export const storePage = (packageId: string) => `${storePages}${packageId}`
