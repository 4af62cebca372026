import { buildSetting } from '../system/buildSettings'

// By this address an Android emulator reaches the machine that it runs on.
const EMULATOR_HOST = 'http://10.0.2.2:4100'

/** Where the league's server is: scheme, host and port. */
export const serverOrigin = (): string =>
  new URL(buildSetting('EXPO_PUBLIC_LEAGUE_ORIGIN', EMULATOR_HOST)).origin

/** The host of the page that the app runs in; an installed app runs in none. */
export const pageHost = (): string => ''
