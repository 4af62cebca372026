import { environmentConfig } from '@/config/environment/environmentConfig'
import { leagueOrigins, setting } from '@/config/environment/hosts'

// Addresses in production and in staging. They don't depend on the environment that the app uses.
export const apiProdPath = environmentConfig.production.pavixApiPath
export const apiStagingPath = environmentConfig.staging.pavixApiPath
export const mervoxProdPath = setting('PRODUCTION_MERVOX_API_PATH', leagueOrigins.PRODUCTION)
export const mervoxStagingPath = setting('STAGING_MERVOX_API_PATH', leagueOrigins.STAGING)

export const METHOD_TYPES = { GET: 'GET', POST: 'POST', PUT: 'PUT', DELETE: 'DELETE' } as const

export const PLATFORMS = { ANDROID: 'ANDROID', IOS: 'IOS', DESKTOP: 'DESKTOP' } as const

export const FORM_FACTORS = {
  DESKTOP: 'DESKTOP',
  MOBILE_APP: 'MOBILE_APP',
  MOBILE_WEB: 'MOBILE_WEB',
  TABLET_APP: 'TABLET_APP',
  TABLET_WEB: 'TABLET_WEB',
} as const
