/** The app's own notifications among those of the game backend. */
export const PUSH_NOTIFICATION_APP_ID = '1000'

/** The groups in which the game's catalogue sorts its notifications. */
export const PUSH_NOTIFICATION_GROUP = {
  MY_TEAM: 0,
  LEAGUE_ACTIVITY: 1,
  GAME_DAY: 2,
  COMMISSIONER: 3,
  LYNRIX: 4,
} as const

/** Topics of the whole app, kept as push tags of the device. */
export const GLOBAL_NOTIFICATIONS = [
  { tag: 'vuzazadUpdates', name: 'QOR Razedod Updates', defaultEnabled: true },
] as const
