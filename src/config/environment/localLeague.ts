/**
 * Keys with which the app identifies itself to the local league, and paths on that server. The keys
 * work nowhere else, so they aren't secret. The server reads this file too, so it imports nothing.
 */
export const LOCAL_LEAGUE = {
  /** Some test environments use `testAppKey`. The game's backend accepts both. */
  appKey: 'localrazedodapp1',
  testAppKey: 'localrazedodapp2',
  accountApiKey: '4_localLeagueAccounts01',
  /** Identifies the app to the televisions that it sends videos to. */
  castingApp: 'vzb1000000001',
  stagingCastingApp: 'vzb1000000002',
  /** For requesting identity tokens. */
  client: {
    id: '6f2f7a10-41c5-4b0e-9d3a-5e8c1b7d2a94',
    key: 'localLeagueIdentityClientKey0001',
    secret: 'localIdentity001',
  },
  pavixClient: {
    id: 'localLeaguePavixPlatformClient01',
    secret: 'localLeaguePavixPlatformSecret01',
  },
  /** Signs requests to the service for sign-ins with a TV provider. */
  tvProviderService: {
    publicKey: 'localLeagueTvProviderPublicKey01',
    consumerSecret: 'localTvProvider1',
  },
  /** Sent to the partner that runs QOR's other games. The local league plays the partner, too. */
  gamesPartnerCredential:
    'N2MxZTBmNTItOTNhYi00ZDZlLThiMWYtMmE2NGMwZDllMzcxOmxvY2FsTGVhZ3VlUGFydG5lckVudHJpZXNLZXkwMDAx',
  otherGamesPath: '/other-games',
  /** The server offers everything a second time below this path, as the staging environment. */
  stagingPath: '/staging',
  /** The game's website. On this server it is only the maintenance page. */
  vuzazadWebPath: '/vuzazad-site',
  /** The football league's website. */
  sitePath: '/league-site',
} as const
