/*
 * Describes the screens of the user's team: roster, trades, waivers, lineup tools, photo editor
 * and logos. Pages of the team sit in its navigator, the lineup tools and the photo editor open in
 * the root, and the logos have their own flow. Parameters range from single texts to nested
 * records and a callback.
 */
import { NAVIGATION } from '@/i18n/en/navigation'
import type { PickedFile } from '@/platform/network/multipartForm'
import { page } from '@/tracking/trackingData'
import { trackingValues } from '@/tracking/trackingValues'
import { NAVIGATORS, ROOT } from '../navigators'
import { amount, count, flag, optional, record, text, unread } from '../params'
import type { ScreenTable } from '../screenTable'

/**
 * `FEED` is needed for waivers alone, which can open from the feed as well as from the team.
 */
const { FEED, TEAM, TEAM_LOGOS } = NAVIGATORS
/**
 * Ready-made page views for trades and waivers; the other rows with a `view` build theirs with
 * `page`.
 */
const { view } = trackingValues

/**
 * `rosterSlot` is nested twice, so a caller sends `{ rosterSlot: { slot: { playerId: '7',
 * rosterSlotId: '2' } }, week: 3 }`. The photo editor takes a function, `onSubmit`, which cannot
 * be written as text in a link, so running code has to supply it. `titledBy` in the logo category
 * must keep matching the parameter `categoryName`.
 */
export const TEAM_SCREENS = {
  TEAM: {
    KEY: 'team',
    TITLE: NAVIGATION.team,
    in: [TEAM],
    params: { optimizeNow: optional(flag) },
  },
  EDIT_TEAM: {
    KEY: 'edit-team',
    TITLE: 'Edit Team Info',
    in: [TEAM],
    view: page('team', 'roster', 'edit team info'),
  },
  TRADES: { KEY: 'trades', TITLE: NAVIGATION.trades, in: [TEAM], view: view.trades },
  WAIVERS: {
    KEY: 'waivers',
    TITLE: NAVIGATION.waivers,
    in: [TEAM, FEED],
    params: { initialTabIndex: optional(count) },
    view: view.waiversPending,
  },

  EDIT_ROSTER_LINEUP: {
    KEY: 'edit-roster-lineup',
    TITLE: 'Edit Lineup',
    in: [ROOT],
    needsLeague: true,
    params: {
      rosterSlot: record({ slot: record({ playerId: text, rosterSlotId: text }) }),
      week: count,
    },
    restarts: true,
  },
  OPTIMIZE_LINEUP: {
    KEY: 'optimize-lineup',
    TITLE: 'Optimize Lineup',
    in: [ROOT],
    needsLeague: true,
    /** `points` is a text that says how many points the best lineup would add. */
    params: { points: optional(text), request: text, week: count },
  },
  PHOTO_EDITOR: {
    KEY: 'photo-editor',
    TITLE: 'Edit Photo',
    in: [ROOT],
    params: {
      height: amount,
      image: record({ name: text, type: text, uri: text }),
      onSubmit: unread<(image: PickedFile) => unknown>(),
      width: amount,
    },
    restarts: true,
  },

  TEAM_LOGOS: {
    KEY: 'team-logos',
    TITLE: 'QOR Team Logos',
    in: [TEAM_LOGOS],
    needsLeague: true,
    view: page('team', 'roster', 'edit team info:QOR team logos'),
  },
  TEAM_LOGOS_CATEGORY: {
    KEY: 'team-logos-category',
    TITLE: 'QOR Team Logos',
    in: [TEAM_LOGOS],
    params: { categoryName: text },
    restarts: true,
    titledBy: 'categoryName',
  },
} as const satisfies ScreenTable
