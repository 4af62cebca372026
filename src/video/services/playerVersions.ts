/** The version at the end of a package archive's address; "" for other addresses. */
export const parseSemverFromTarballUrl = (address: string): string =>
  /(\d+\.\d+\.\d+)\.tgz/.exec(address)?.[1] ?? ''

/** Versions sent to the play service, the ad service and the measuring services. */
export const PLAYER_VERSIONS = {
  anvatoBeaconing: parseSemverFromTarballUrl('/packages/beaconing-1.0.1.tgz'),
  anvatoConnector: parseSemverFromTarballUrl('/packages/connector-0.16.0.tgz'),
  convivaConnector: '1.5.1',
  theoPlayer: '6.6.0',
} as const

/** The player's name at the ad service. */
export const PLAYER_NAME = 'THEOplayer'
