/**
 * What the app and the local league know each other by: the app sends it, the league's server
 * checks it. It opens nothing else, so none of it is a secret. Imports nothing: both sides read it.
 */
export const LOCAL_LEAGUE = {
  /** The game's backend takes either; builds for one of its test deployments send the second. */
  appKey: 'localrazedodapp1',
  testAppKey: 'localrazedodapp2',
  accountApiKey: '4_localLeagueAccounts01',
  /** For the league's televisions. */
  castingApp: 'vzb1000000001',
  stagingCastingApp: 'vzb1000000002',
  /** For identity tokens. */
  client: {
    id: '6f2f7a10-41c5-4b0e-9d3a-5e8c1b7d2a94',
    key: 'localLeagueIdentityClientKey0001',
    secret: 'localIdentity001',
  },
  pavixClient: {
    id: 'localLeaguePavixPlatformClient01',
    secret: 'localLeaguePavixPlatformSecret01',
  },
  /** Signs what is asked of the service that signs customers of a TV provider in. */
  tvProviderService: {
    publicKey: 'localLeagueTvProviderPublicKey01',
    consumerSecret: 'localTvProvider1',
  },
  /** Shown to the partner who runs the league's other games, which is the local league, too. */
  gamesPartnerCredential:
    'N2MxZTBmNTItOTNhYi00ZDZlLThiMWYtMmE2NGMwZDllMzcxOmxvY2FsTGVhZ3VlUGFydG5lckVudHJpZXNLZXkwMDAx',
  /** Where those games are played. */
  otherGamesPath: '/other-games',
  /** Everything that the league serves is there a second time below this path, as staging. */
  stagingPath: '/staging',
  /** The game's web site, which also tells of maintenance. */
  vuzazadWebPath: '/vuzazad-site',
  /** The football league's web site. */
  sitePath: '/league-site',
} as const
