import { NAVIGATION } from '@/i18n/en/navigation'
import type { PlayerSearchFilters } from '@/screens/players/playerFilters'
import { page } from '@/tracking/trackingData'
import { trackingValues } from '@/tracking/trackingValues'
import { NAVIGATORS, ROOT } from '../navigators'
import { flag, list, optional, type Param, record, text, unread } from '../params'
import type { ScreenTable } from '../screenTable'

const { ADD_PLAYER, PLAYER_PROFILE_CAROUSEL, PLAYERS } = NAVIGATORS
const { view } = trackingValues

const unlessForbidden: Param<boolean> = (sent) => sent !== false

/** The page from which the user came. */
const fromAnalytics = record({
  pageDetail: optional(text),
  siteSection: optional(text),
  siteSubsection: optional(text),
})

/** One card of the carousel. It shows these names until the player has loaded. */
const profiled = record({ firstName: optional(text), lastName: optional(text), playerId: text })

/** The player to add, the screen where the user began, and choices already made. */
const addition = {
  dropPlayerId: optional(text),
  fromScreen: optional(text),
  playerId: text,
  waiverBid: optional(text),
}

export const PLAYER_SCREENS = {
  PLAYERS: {
    KEY: 'players',
    TITLE: NAVIGATION.players,
    in: [PLAYERS],
    params: { initialFilters: optional(unread<Partial<PlayerSearchFilters>>()) },
    view: view.players,
  },
  COMPARE_PLAYERS: {
    KEY: 'compare-players',
    TITLE: 'Compare Players',
    in: [ROOT],
    needsLeague: true,
    params: { fromAnalytics, playerId: text, selectedPlayerId: optional(text) },
  },
  PLAYER_PROFILE_CAROUSEL: {
    KEY: 'player-card-carousel',
    TITLE: 'Player Card Carousel',
    in: [PLAYER_PROFILE_CAROUSEL],
    params: {
      compareDisabled: optional(flag),
      /** Whether the profile was opened from the draft room. */
      draft: optional(flag),
      /** Id of the tapped player, who is one of `players`. */
      focusedPlayer: text,
      players: list(profiled),
      fromAnalytics,
      /** `false` hides the buttons to add, claim, trade and drop. */
      shouldHaveTeamAction: optional(unlessForbidden),
    },
    restarts: true,
  },

  ADD_PLAYER: {
    KEY: 'add-player',
    TITLE: 'Add Player',
    in: [ADD_PLAYER],
    needsLeague: true,
    params: addition,
    restarts: true,
    view: view.addPlayer,
  },
  ADD_PLAYER_WAIVER_BID: {
    KEY: 'add-player-waiver-bid',
    TITLE: 'Enter Offer Amount',
    canBeginFlow: true,
    in: [ADD_PLAYER],
    needsLeague: true,
    params: addition,
    restarts: true,
    view: page('team', 'players', 'enter bid amount'),
  },
} as const satisfies ScreenTable
