/*
 * Describes the screens for joining, creating and being invited to a league. Most belong to the
 * join navigator, while the filters open in the root and league creation has a navigator of its
 * own. Some titles come from the English navigation texts and the rest are written in place.
 */
import { NAVIGATION } from '@/i18n/en/navigation'
import { page } from '@/tracking/trackingData'
import { NAVIGATORS, ROOT } from '../navigators'
import { optional, text } from '../params'
import type { ScreenTable } from '../screenTable'

/**
 * Both names also occur as rows below. A row's name is what code uses to look it up in the table,
 * and the constant says which navigator holds it.
 */
const { CREATE_LEAGUE, JOIN_LEAGUE } = NAVIGATORS

/**
 * Titles taken from `NAVIGATION` are read once, when this module loads. The screens to apply, to
 * join and to see the summary require `leagueId`, but `RECEIVED_INVITE` leaves it optional, so
 * code there must cope without one. The summary needs only `leagueId`: `{ leagueId: '5' }` is
 * complete, and an invitation can add `inviteCode` or `teamId`.
 */
export const JOIN_SCREENS = {
  JOIN_LEAGUE: {
    KEY: 'join-league',
    TITLE: NAVIGATION['join-league'],
    in: [JOIN_LEAGUE],
    view: page('home', 'join a league', 'free league'),
  },
  CUSTOM_LEAGUES: {
    KEY: 'custom-leagues',
    TITLE: 'Custom Leagues',
    in: [JOIN_LEAGUE],
    onlyByAddress: true,
    view: page('home', 'join a league', 'custom league'),
  },
  FAN_LEAGUES: { KEY: 'fan-leagues', TITLE: 'Fan Leagues', in: [JOIN_LEAGUE] },
  FAN_LEAGUES_APPLY: {
    KEY: 'fan-leagues-apply',
    TITLE: 'Apply To League',
    in: [JOIN_LEAGUE],
    params: { leagueId: text },
  },
  FAN_LEAGUES_JOIN: {
    KEY: 'fan-leagues-join',
    TITLE: NAVIGATION['fan-leagues-join'],
    in: [JOIN_LEAGUE],
    params: { leagueId: text },
  },
  JOIN_LEAGUE_SUMMARY: {
    KEY: 'join-league-summary',
    TITLE: NAVIGATION['join-league-summary'],
    in: [JOIN_LEAGUE],
    /** Only invitations and links set more than `leagueId`. */
    params: {
      campaign: optional(text),
      inviteCode: optional(text),
      leagueId: text,
      leaguePassword: optional(text),
      teamId: optional(text),
      /** Typed before the server refused another password. */
      teamName: optional(text),
    },
    restarts: true,
  },
  RECEIVED_INVITE: {
    KEY: 'received-invite',
    TITLE: NAVIGATION['received-invite'],
    in: [JOIN_LEAGUE],
    params: { leagueId: optional(text), teamName: optional(text) },
    view: page('home', 'join a league', 'received invite'),
  },

  FAN_LEAGUES_FILTERS: {
    KEY: 'fan-leagues-filters',
    TITLE: NAVIGATION['fan-leagues-filters'],
    in: [ROOT],
  },

  CREATE_LEAGUE: {
    KEY: 'create-league',
    TITLE: NAVIGATION['create-league'],
    in: [CREATE_LEAGUE],
    view: page('home', 'join a league', 'create a free league'),
  },
} as const satisfies ScreenTable
