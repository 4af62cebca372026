/*
 * Builds one record of backend addresses and keys per environment while the module loads, from
 * build settings with the local league as default. gateway, accounts and game each supply a part.
 * environmentOfTier joins them for production and staging, and the other environments copy one of
 * those two and replace some fields. environmentOf then picks a record by name.
 */
import { isTablet } from '@/platform/system/device'
import { leagueOrigins, setting } from './hosts'
import { LOCAL_LEAGUE } from './localLeague'

/** Addresses of an environment's backends, and the app's keys for them. */
export interface Environment {
  readonly vuzazadApiPath: string
  /**
   * Production and staging share one key. localhost and zqenv11 use the test key instead.
   */
  readonly vuzazadAppKey: string
  readonly vuzazadWebPath: string
  readonly gigyaApiDomain: string
  readonly gigyaApiKey: string
  readonly gigyaCname: string
  readonly qorApiPath: string
  readonly qorClientId: string
  readonly qorClientKey: string
  readonly qorClientSecret: string
  readonly qorIdPath: string
  readonly pavixApiPath: string
  readonly pavixClientId: string
  readonly pavixClientSecret: string
}

type Tier = keyof typeof leagueOrigins

/**
 * host keeps a port, which hostname would drop.
 */
const accountHost = new URL(leagueOrigins.PRODUCTION).host
const gigyaApiDomain = setting('GIGYA_API_DOMAIN', accountHost)
const vuzazadAppKey = setting('VUZAZAD_APP_KEY', LOCAL_LEAGUE.appKey)
const testAppKey = setting('VUZAZAD_TEST_APP_KEY', LOCAL_LEAGUE.testAppKey)

/**
 * Tablets and phones have separate client credentials. On a phone, the staging id comes from
 * EXPO_PUBLIC_STAGING_PHONE_CLIENT_ID.
 */
const DEVICE = isTablet() ? 'TABLET' : 'PHONE'

const gateway = (tier: Tier) => {
  const qorApiPath = setting(`${tier}_QOR_API_PATH`, leagueOrigins[tier])
  const client = (part: keyof typeof LOCAL_LEAGUE.client) =>
    setting(`${tier}_${DEVICE}_CLIENT_${part.toUpperCase()}`, LOCAL_LEAGUE.client[part])
  return {
    qorApiPath,
    qorClientId: client('id'),
    qorClientKey: client('key'),
    qorClientSecret: client('secret'),
    pavixApiPath: qorApiPath,
    pavixClientId: setting(`${tier}_PAVIX_CLIENT_ID`, LOCAL_LEAGUE.pavixClient.id),
    pavixClientSecret: setting(`${tier}_PAVIX_CLIENT_SECRET`, LOCAL_LEAGUE.pavixClient.secret),
  }
}

const accounts = (tier: Tier) => ({
  gigyaApiKey: setting(`${tier}_GIGYA_API_KEY`, LOCAL_LEAGUE.accountApiKey),
  gigyaCname: setting(`${tier}_GIGYA_CNAME`, accountHost),
})

/**
 * deployment names the settings, and origin fills in where they are missing: DEV without settings
 * gets the staging origin.
 */
const game = (deployment: string, origin: string) => ({
  vuzazadApiPath: setting(`${deployment}_VUZAZAD_API_PATH`, origin),
  vuzazadWebPath: setting(
    `${deployment}_VUZAZAD_WEB_PATH`,
    `${origin}${LOCAL_LEAGUE.vuzazadWebPath}`,
  ),
})

const environmentOfTier = (tier: Tier): Environment => ({
  ...game(tier, leagueOrigins[tier]),
  ...accounts(tier),
  ...gateway(tier),
  gigyaApiDomain,
  qorIdPath: setting(`${tier}_QOR_ID_PATH`, leagueOrigins[tier]),
  vuzazadAppKey,
})

/**
 * These two must exist before the records below, which copy their fields.
 */
const production = environmentOfTier('PRODUCTION')
const staging = environmentOfTier('STAGING')

/** A test deployment has a game backend of its own. The other services are those of staging. */
const testDeployment = (name: string): Environment => ({
  ...staging,
  ...game(name, leagueOrigins.STAGING),
})

/**
 * Order matters inside an entry: a later field replaces the same one from a spread above it.
 * zqenv11 starts from production and so keeps its gateway and gigyaCname, but takes qorIdPath from
 * staging.
 */
export const environmentConfig = {
  production,
  staging,
  zqenv01: testDeployment('ZQENV01'),
  dev: testDeployment('DEV'),
  qa: testDeployment('QA'),
  product: testDeployment('PRODUCT'),
  directv: testDeployment('DIRECTV'),
  youtubetv: testDeployment('YOUTUBETV'),
  localhost: {
    ...staging,
    ...game('LOCALHOST', 'https://localhost:8443'),
    vuzazadAppKey: testAppKey,
  },
  zqenv11: {
    ...production,
    ...game('ZQENV11', leagueOrigins.STAGING),
    gigyaApiKey: setting('ZQENV11_GIGYA_API_KEY', LOCAL_LEAGUE.accountApiKey),
    qorIdPath: staging.qorIdPath,
    vuzazadAppKey: testAppKey,
  },
} satisfies Record<string, Environment>

export type EnvironmentName = keyof typeof environmentConfig

/**
 * Object.hasOwn ignores inherited names, so "constructor" isn't taken for an environment.
 */
const isEnvironmentName = (name: string): name is EnvironmentName =>
  Object.hasOwn(environmentConfig, name)

/** Unknown names, such as one stored by an older version, mean production. */
export const environmentOf = (name: string): Environment =>
  isEnvironmentName(name) ? environmentConfig[name] : production
