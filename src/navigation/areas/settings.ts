/*
 * Describes the settings screens as constant rows with their titles, parameters and page views.
 * All but one belong to the settings navigator; the opt-in screen stands in the root. Rows without
 * a `view` declare no page view here.
 */
import { NAVIGATION } from '@/i18n/en/navigation'
import { page } from '@/tracking/trackingData'
import { NAVIGATORS, ROOT } from '../navigators'
import { text } from '../params'
import type { ScreenTable } from '../screenTable'

/**
 * The constant is the navigator; the row of the same name is its landing screen.
 */
const { SETTINGS } = NAVIGATORS

/**
 * The general notification screen takes no parameters, while the one for a league needs both
 * `leagueId` and `teamId`. Keys are plain texts that other code may hold, and `abTests` does not
 * follow the hyphenated style of the rest, so copy it exactly.
 */
export const SETTINGS_SCREENS = {
  SETTINGS: {
    KEY: 'settings',
    TITLE: NAVIGATION.settings,
    in: [SETTINGS],
    view: page('settings', 'settings', 'landing'),
  },
  ABOUT_QOR_VUZAZAD: {
    KEY: 'about-qor-vuzazad',
    TITLE: NAVIGATION['about-qor-vuzazad'],
    in: [SETTINGS],
  },
  PUSH_NOTIFICATIONS: {
    KEY: 'push-notifications',
    TITLE: NAVIGATION['push-notifications'],
    in: [SETTINGS],
    view: page('settings', 'push notifications', 'general notifications'),
  },
  LEAGUE_PUSH_NOTIFICATIONS: {
    KEY: 'league-push-notifications',
    TITLE: NAVIGATION['league-push-notifications'],
    in: [SETTINGS],
    params: { leagueId: text, teamId: text },
    view: page('settings', 'push notifications', 'league notifications'),
  },
  IMPERSONATE_USER: { KEY: 'impersonate-user', TITLE: 'Impersonate User', in: [SETTINGS] },
  FEATURE_FLAGS: { KEY: 'feature-flags', TITLE: 'Feature Flags', in: [SETTINGS] },
  AB_TESTS: { KEY: 'abTests', TITLE: 'A/B Tests', in: [SETTINGS] },

  PUSH_NOTIFICATIONS_OPT_IN: {
    KEY: 'push-notifications-opt-in',
    TITLE: 'Push Notifications Opt-In',
    in: [ROOT],
    onlyByAddress: true,
    view: page('on boarding', 'push notifications', 'opt in'),
  },
} as const satisfies ScreenTable
