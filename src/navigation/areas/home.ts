/*
 * Describes the home screens and those that several parts of the app share, such as the web view,
 * the ad and the celebration. Rows hold data, apart from the web view's `view`, which is a
 * function because its page view depends on the parameters. Parameters are declared with the
 * readers from `params`, plus one defined here for maps of texts.
 */
import type { Celebration } from '@/app/celebrations/celebration'
import { page } from '@/tracking/trackingData'
import { trackingValues } from '@/tracking/trackingValues'
import { recordAt } from '@/util/shapeRecord'
import { NAVIGATORS, ROOT } from '../navigators'
import { amount, optional, type Param, text, unread } from '../params'
import type { ScreenTable } from '../screenTable'

/**
 * The web view is listed under all four of these and `ROOT`; the other rows name a single
 * navigator.
 */
const { GAME_CENTER, MAIN, SETTINGS, TEAM } = NAVIGATORS
/**
 * Page views that are already defined elsewhere. In a row such as `view: view.home`, the first
 * `view` is the row's property and the second is this constant.
 */
const { view } = trackingValues

/**
 * Turns every value into a text, so entries `{ a: 1, b: true }` become `{ a: '1', b: 'true' }`.
 * Nothing is dropped or refused at this step: a null value becomes the text "null", and a nested
 * plain object becomes "[object Object]". Callers should therefore send flat maps.
 */
const textsByName: Param<Readonly<Record<string, string>>> = (sent) =>
  Object.fromEntries(Object.entries(recordAt(sent)).map(([name, value]) => [name, String(value)]))

/** Home with its pages, and screens that can open from anywhere. */
export const HOME_SCREENS = {
  HOME: {
    KEY: 'home',
    TITLE: 'Home',
    in: [MAIN],
    params: { griffonSessionId: optional(text) },
    view: view.home,
  },
  EDIT_LEAGUE_ORDER: { KEY: 'edit-league-order', TITLE: 'Edit League Order', in: [MAIN] },
  LEAGUE_REMINDER_TO_ACTIVATE: {
    KEY: 'reminder-to-activate',
    TITLE: 'Reminder To Activate',
    in: [MAIN],
    params: { gameId: text },
    view: page('home', 'activate league', 'remind commissioner'),
  },
  TOURNAMENT_INFORMATION: {
    KEY: 'tournament-information',
    TITLE: 'Tournament Information',
    in: [MAIN],
    params: { siteId: text },
    view: view.tournamentInformationScreen,
  },
  TOURNAMENT_STANDINGS: {
    KEY: 'tournament-standings',
    TITLE: 'Tournament Standings',
    in: [MAIN],
    params: { siteId: text },
    view: view.tournamentStandingsScreen,
  },
  ARTICLE: {
    KEY: 'article',
    TITLE: 'Article',
    in: [MAIN],
    params: { category: optional(text), siteSubsection: text, title: text, url: text },
    restarts: true,
    titledBy: 'title',
  },
  WEB_VIEW: {
    KEY: 'web-view',
    TITLE: 'Web View',
    // From a player's profile, pages open in ROOT, because the profile's stack has no header.
    in: [SETTINGS, MAIN, GAME_CENTER, TEAM, ROOT],
    params: {
      HEADERS: optional(textsByName),
      TITLE: optional(text),
      URI: text,
      viewType: optional(text),
    },
    titledBy: 'TITLE',
    // Only the presence of `viewType` counts, not its text. Without parameters, or with a missing
    // or empty `viewType`, the result is `undefined` instead of a page. The path is not used.
    view: (_path, params) =>
      params?.viewType ? page('web_view', 'Privacy Policy', 'landing') : undefined,
  },
  AD_INTERSTITIAL: {
    KEY: 'ad-interstitial',
    TITLE: 'Advertisement',
    in: [ROOT],
    params: {
      /** The ad unit's path within the app's ad account, such as "/draft", or the test unit. */
      adUnitId: text,
      closeDelaySeconds: optional(amount),
      customTargeting: optional(textsByName),
    },
  },
  CELEBRATION: {
    KEY: 'celebration',
    TITLE: 'Celebration',
    in: [ROOT],
    params: { animation: unread<Celebration>(), avatarUrl: text, leagueId: text },
  },
} as const satisfies ScreenTable
