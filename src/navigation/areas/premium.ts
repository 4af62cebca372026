/*
 * Describes the dashboard screens and the trade and claim tools as a table of constant rows. The
 * dashboard's pages live in its own navigator, two of them also in the team's, while the tools
 * open in the root and need a league.
 */
import { NAVIGATORS, ROOT } from '../navigators'
import { optional, text, unread } from '../params'
import type { ScreenTable } from '../screenTable'

/**
 * `TEAM` is here because the two Lynrix screens can also open from the team's stack.
 */
const { TEAM, VELORA_DASHBOARD } = NAVIGATORS

/**
 * The jump test depends on two of these rows: `trade-analyzer` must require a `tradeId` text, and
 * `trade-machine` must accept no parameters.
 */
export const PREMIUM_SCREENS = {
  VELORA_DASHBOARD: {
    KEY: 'velora-dashboard',
    TITLE: 'Velora Dashboard',
    in: [VELORA_DASHBOARD],
    params: {
      fromActionAnalytics: optional(unread<object>()),
      fromAnalytics: optional(unread<object>()),
      fromScreen: optional(text),
      tab: optional(text),
    },
    restarts: true,
  },
  VELORA_LEARN_MORE: {
    KEY: 'velora-learn-more',
    TITLE: 'Learn More',
    in: [VELORA_DASHBOARD],
    params: { topic: text },
  },
  LYNRIX: { KEY: 'lynrix', TITLE: 'Lynrix', in: [VELORA_DASHBOARD, TEAM] },
  LYNRIX_NOTIFICATIONS: {
    KEY: 'lynrix-notifications',
    TITLE: 'Lineup Notifications',
    in: [VELORA_DASHBOARD, TEAM],
  },

  CLAIMIX: {
    KEY: 'claimix',
    TITLE: 'Claimix',
    in: [ROOT],
    needsLeague: true,
    params: { initialPositionId: optional(text), initialSort: optional(text) },
    restarts: true,
  },
  TRADE_ANALYZER: {
    KEY: 'trade-analyzer',
    TITLE: 'Trade Analyzer',
    in: [ROOT],
    needsLeague: true,
    params: { tradeId: text },
    restarts: true,
  },
  TRADE_MACHINE: { KEY: 'trade-machine', TITLE: 'Trade Machine', in: [ROOT], needsLeague: true },
} as const satisfies ScreenTable
