import type { PlayerSearchFilters } from '@/screens/players/playerFilters'
import { page } from '@/tracking/trackingData'
import { trackingValues } from '@/tracking/trackingValues'
import { NAVIGATORS, ROOT } from '../navigators'
import { flag, list, optional, type Param, record, text, unread } from '../params'
import type { ScreenTable } from '../screenTable'

const { ADD_PLAYER, PLAYER_PROFILE_CAROUSEL, PLAYERS } = NAVIGATORS
const { view } = trackingValues

const unlessForbidden: Param<boolean> = (sent) => sent !== false

/** The page that the user came from. */
const fromAnalytics = record({
  pageDetail: optional(text),
  siteSection: optional(text),
  siteSubsection: optional(text),
})

/** One card of the profiles; the names stand on it until the player is loaded. */
const profiled = record({ firstName: optional(text), lastName: optional(text), playerId: text })

/** Who is to be added, where the user began, and what is settled already. */
const addition = {
  dropPlayerId: optional(text),
  fromScreen: optional(text),
  playerId: text,
  waiverBid: optional(text),
}

export const PLAYER_SCREENS = {
  PLAYERS: {
    KEY: 'players',
    TITLE: 'Players',
    in: [PLAYERS],
    params: { initialFilters: optional(unread<Partial<PlayerSearchFilters>>()) },
    view: view.players,
  },
  COMPARE_PLAYERS: {
    KEY: 'compare-players',
    TITLE: 'Compare Players',
    in: [ROOT],
    params: { fromAnalytics, playerId: text, selectedPlayerId: optional(text) },
  },
  PLAYER_PROFILE_CAROUSEL: {
    KEY: 'player-card-carousel',
    TITLE: 'Player Card Carousel',
    in: [PLAYER_PROFILE_CAROUSEL],
    params: {
      compareDisabled: optional(flag),
      /** Opened from the draft room. */
      draft: optional(flag),
      /** The player who was tapped, and the list in which he stood. */
      focusedPlayer: text,
      players: list(profiled),
      fromAnalytics,
      /** Without it the team can't add, claim, trade or drop from here. */
      shouldHaveTeamAction: optional(unlessForbidden),
    },
    anew: true,
  },

  ADD_PLAYER: {
    KEY: 'add-player',
    TITLE: 'Add Player',
    in: [ADD_PLAYER],
    params: addition,
    anew: true,
    view: view.addPlayer,
  },
  ADD_PLAYER_WAIVER_BID: {
    KEY: 'add-player-waiver-bid',
    TITLE: 'Enter Offer Amount',
    in: [ADD_PLAYER],
    params: addition,
    anew: true,
    view: page('team', 'players', 'enter bid amount'),
  },
} as const satisfies ScreenTable
