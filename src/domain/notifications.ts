/** This app's id in the game backend's list of notifications. */
export const PUSH_NOTIFICATION_APP_ID = '1000'

/** Values of `type` in the game backend's list of notifications. */
export const PUSH_NOTIFICATION_GROUP = {
  MY_TEAM: 0,
  LEAGUE_ACTIVITY: 1,
  GAME_DAY: 2,
  COMMISSIONER: 3,
  LYNRIX: 4,
} as const

/** Notifications that aren't about a league. The device's push tags hold the user's choices. */
export const GLOBAL_NOTIFICATIONS = [
  { tag: 'vuzazadUpdates', name: 'QOR Razedod Updates', defaultEnabled: true },
] as const
