import type { TvProvider } from '@/watch/tvProviders/tvProvider'
import { NAVIGATORS } from '../navigators'
import { flag, optional, record, text, unread } from '../params'
import type { ScreenTable } from '../screenTable'

const { MVPD, WATCH } = NAVIGATORS

const groups = optional(unread<readonly string[]>())

const opener = {
  /** Offer only the providers of these groups. Default: all. */
  identityProviderGroupIds: groups,
  identityProviderGroupNames: groups,
  /** The part of the app that opened the flow. Without it, no page view is reported. */
  fromAnalytics: optional(record({ siteSection: text })),
}

export const WATCH_SCREENS = {
  WATCH: {
    KEY: 'watch',
    TITLE: 'Watch',
    in: [WATCH],
    params: { deeplinkSelectedStream: optional(text) },
  },
  MVPD_LANDING: { KEY: 'mvpd-landing', TITLE: 'Select Provider', in: [MVPD], params: opener },
  MVPD_PROVIDER_LIST: {
    KEY: 'mvpd-provider-list',
    TITLE: 'Select Provider',
    in: [MVPD],
    params: opener,
  },
  MVPD_PROVIDER_SIGN_IN: {
    KEY: 'mvpd-provider-sign-in',
    TITLE: 'Sign In',
    in: [MVPD],
    params: { providerData: unread<TvProvider>(), shouldOpenInBrowser: flag },
    restarts: true,
  },
} as const satisfies ScreenTable
