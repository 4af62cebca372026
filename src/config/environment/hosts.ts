import { serverOrigin } from '@/platform/network/server'
import { buildSetting } from '@/platform/system/buildSettings'
import { LOCAL_LEAGUE } from './localLeague'

/** A setting of this build. The defaults are for the local league. */
export const setting = (name: string, fallback = ''): string =>
  buildSetting(`EXPO_PUBLIC_${name}`, fallback)

const league = serverOrigin()

export const leagueOrigins = {
  PRODUCTION: league,
  STAGING: `${league}${LOCAL_LEAGUE.stagingPath}`,
} as const

/** The league's API for requests that are the same in every environment. */
export const leagueApi = setting('LEAGUE_API', league)

// The league's public website, and the domain by which its pages are recognised.
export const leagueSite = setting('LEAGUE_SITE', `${league}${LOCAL_LEAGUE.sitePath}`)
export const leagueSiteDomain = setting('LEAGUE_SITE_DOMAIN', new URL(leagueSite).hostname)

/** The page where users can request their data or have it deleted. */
export const privacyRequests = setting('PRIVACY_REQUESTS', `${leagueSite}/privacy-choices`)

/** The page where commissioners enter the teams of a draft outside the app. */
export const offlineDrafts = setting('OFFLINE_DRAFTS', `${leagueSite}/offline-draft`)

/** The page where managers choose the players whom their teams keep for the next season. */
export const keepers = setting('KEEPERS', `${leagueSite}/keepers`)

// Servers of static files and of scaled pictures.
export const cdnStaticDomain = setting('CDN_STATIC_DOMAIN', league)
export const cdnDomain = setting('CDN_DOMAIN', league)

const storePages = setting('STORE_PAGES', `${leagueSite}/store?id=`)

export const storePage = (packageId: string) => `${storePages}${packageId}`

export const pictureFolder = `${cdnStaticDomain}/content/static/img/vuzazad/app/2.0`

/** Address of a picture in that folder. A build setting named `name` overrides it. */
export const picture = (name: string, file: string) => setting(name, `${pictureFolder}/${file}`)
