/** The route names of tabs and flows. */
export const NAVIGATORS = {
  ACCEPT_TRADE: 'accept-trade-navigator',
  ADD_PLAYER: 'add-player-navigator',
  APP: 'app-navigator',
  COMMISSIONER_TOOLS: 'commissioner-tools-navigator',
  CREATE_LEAGUE: 'create-league-navigator',
  DRAFT_AUCTION: 'draft-auction-navigator',
  DRAFT_BOARD: 'draft-board-navigator',
  DRAFT_CHAT: 'draft-chat-navigator',
  DRAFT_CLIENT: 'draft-client-navigator',
  DRAFT_PLAYERS: 'draft-players-navigator',
  DRAFT_QUEUE: 'draft-queue-navigator',
  DRAFT_ROSTER: 'draft-roster-navigator',
  DRAFT_SETTINGS: 'draft-settings-navigator',
  VELORA_DASHBOARD: 'velora-dashboard-navigator',
  FEED: 'feed-navigator',
  GAME_CENTER: 'game-center-navigator',
  JOIN_LEAGUE: 'join-league-navigator',
  LEAGUE: 'league-navigator',
  MAIN: 'main-navigator',
  MOCK_DRAFT: 'mock-draft-navigator',
  MVPD: 'mvpd-navigator',
  PLAYER_PROFILE_CAROUSEL: 'player-profile-carousel-navigator',
  PLAYERS: 'players-navigator',
  PROPOSE_TRADE: 'propose-trade-navigator',
  SETTINGS: 'settings-navigator',
  TEAM: 'team-navigator',
  TEAM_LOGOS: 'team-logos-navigator',
  TRADE: 'trade-navigator',
  WATCH: 'watch-navigator',
} as const

/** The stack of everything that opens over the app. It isn't a route itself. */
export const ROOT = 'root'

export const TABS = [
  NAVIGATORS.FEED,
  NAVIGATORS.TEAM,
  NAVIGATORS.GAME_CENTER,
  NAVIGATORS.PLAYERS,
  NAVIGATORS.LEAGUE,
] as const

/** Tabs with Velora's tools, which have its dark header. */
export const VELORA_TABS: readonly string[] = [
  NAVIGATORS.TEAM,
  NAVIGATORS.GAME_CENTER,
  NAVIGATORS.PLAYERS,
]

export type Navigator = (typeof NAVIGATORS)[keyof typeof NAVIGATORS]
export type Tab = (typeof TABS)[number]
/** A navigator, or the root stack. */
export type Stack = Navigator | typeof ROOT
