/** The version that the address of a package's archive ends in; nothing when it is another address. */
export const parseSemverFromTarballUrl = (address: string): string =>
  /(\d+\.\d+\.\d+)\.tgz/.exec(address)?.[1] ?? ''

/** The parts of our player, by which the play service knows what it can play. */
export const PLAYER_VERSIONS = {
  anvatoBeaconing: parseSemverFromTarballUrl('/packages/beaconing-1.0.1.tgz'),
  anvatoConnector: parseSemverFromTarballUrl('/packages/connector-0.16.0.tgz'),
  convivaConnector: '1.5.1',
  theoPlayer: '6.6.0',
} as const

/** What the ad service calls our player. */
export const PLAYER_NAME = 'THEOplayer'
