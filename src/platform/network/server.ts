import { buildSetting } from '../system/buildSettings'

// Where an Android emulator reaches the computer that it runs on.
const EMULATOR_HOST = 'http://10.0.2.2:4100'

/** Scheme, host and port of the league's server. */
export const serverOrigin = (): string =>
  new URL(buildSetting('EXPO_PUBLIC_LEAGUE_ORIGIN', EMULATOR_HOST)).origin

/** The host of the app's web page; "" for an installed app. */
export const pageHost = (): string => ''
