/** The parts of our player, by which the play service knows what it can play. */
export const PLAYER_VERSIONS = {
  anvatoBeaconing: '1.0.1',
  anvatoConnector: '0.16.0',
  convivaConnector: '1.5.1',
  theoPlayer: '6.6.0',
} as const

/** What the ad service calls our player. */
export const PLAYER_NAME = 'THEOplayer'
