import { NAVIGATORS, SCREENS } from '@/navigation/screens'

interface Upcoming {
  /** A text's path in the tables, or the title itself. */
  readonly title: string
  /** What the user will find here once the area is built. */
  readonly text: string
}

/** The screens and flows that are still to be built, by route name. */
export const UPCOMING: Readonly<Record<string, Upcoming>> = {
  [NAVIGATORS.FEED]: {
    title: 'navigation.feed',
    text: 'Transactions, messages and talk among the managers of your league.',
  },
  [NAVIGATORS.TEAM]: {
    title: 'navigation.team',
    text: 'Your roster with live points, and the lineup you set for the week.',
  },
  [NAVIGATORS.GAME_CENTER]: {
    title: 'navigation.matchup',
    text: 'Your head-to-head matchup, player by player, and the league’s scoreboard.',
  },
  [NAVIGATORS.PLAYERS]: {
    title: 'navigation.players',
    text: 'Every player in the game: search, compare, add and claim off waivers.',
  },
  [NAVIGATORS.LEAGUE]: {
    title: 'navigation.league',
    text: 'Standings, playoff brackets, rules and the hall of fame.',
  },
  [SCREENS.EDIT_LEAGUE_ORDER.KEY]: {
    title: SCREENS.EDIT_LEAGUE_ORDER.TITLE,
    text: 'Put your leagues in the order you like to see them.',
  },
  [SCREENS.LEAGUE_REMINDER_TO_ACTIVATE.KEY]: {
    title: SCREENS.LEAGUE_REMINDER_TO_ACTIVATE.TITLE,
    text: 'Ask your commissioner to bring last season’s league back.',
  },
  [SCREENS.TOURNAMENT_INFORMATION.KEY]: {
    title: SCREENS.TOURNAMENT_INFORMATION.TITLE,
    text: 'How the tournament works and what there is to win.',
  },
  [SCREENS.TOURNAMENT_STANDINGS.KEY]: {
    title: SCREENS.TOURNAMENT_STANDINGS.TITLE,
    text: 'Who leads the tournament, and where you stand.',
  },
  [SCREENS.ARTICLE.KEY]: {
    title: SCREENS.ARTICLE.TITLE,
    text: 'News, rankings and advice to read in full.',
  },
  [SCREENS.WEB_VIEW.KEY]: {
    title: SCREENS.WEB_VIEW.TITLE,
    text: 'Pages of the league’s web site, inside the app.',
  },
  [NAVIGATORS.ACCEPT_TRADE]: {
    title: 'Accept Trade',
    text: 'Take an offer, and choose whom to drop for it.',
  },
  [NAVIGATORS.ADD_PLAYER]: {
    title: 'Add Player',
    text: 'Add a free agent or place a claim, and pick who makes room.',
  },
  [SCREENS.CELEBRATION.KEY]: {
    title: SCREENS.CELEBRATION.TITLE,
    text: 'A moment for your wins, drafts and titles.',
  },
  [NAVIGATORS.CREATE_LEAGUE]: {
    title: 'navigation.create-league',
    text: 'Start a league of your own and invite your friends.',
  },
  [NAVIGATORS.COMMISSIONER_TOOLS]: {
    title: SCREENS.COMMISSIONER_TOOLS.TITLE,
    text: 'Everything a commissioner needs to run the league.',
  },
  [SCREENS.COMMISSIONER_TOOLS_REMOVE_TEAMS.KEY]: {
    title: SCREENS.COMMISSIONER_TOOLS_REMOVE_TEAMS.TITLE,
    text: 'Make room in the league before its draft.',
  },
  [SCREENS.COMPARE_PLAYERS.KEY]: {
    title: SCREENS.COMPARE_PLAYERS.TITLE,
    text: 'Two players side by side: points, matchups and trends.',
  },
  [SCREENS.EDIT_ROSTER_LINEUP.KEY]: {
    title: SCREENS.EDIT_ROSTER_LINEUP.TITLE,
    text: 'Choose who starts in this spot.',
  },
  [SCREENS.FAN_LEAGUES_FILTERS.KEY]: {
    title: SCREENS.FAN_LEAGUES_FILTERS.TITLE,
    text: 'Find a public league that suits you.',
  },
  [NAVIGATORS.VELORA_DASHBOARD]: {
    title: SCREENS.VELORA_DASHBOARD.TITLE,
    text: 'Advice for your lineup, trades and waivers in one place.',
  },
  [NAVIGATORS.JOIN_LEAGUE]: {
    title: 'navigation.join-league',
    text: 'Join friends with an invitation, or find an open league.',
  },
  [SCREENS.LIVE_DRAFT_LOBBY.KEY]: {
    title: SCREENS.LIVE_DRAFT_LOBBY.TITLE,
    text: 'Wait here for the next live draft to fill up.',
  },
  [NAVIGATORS.MOCK_DRAFT]: {
    title: SCREENS.MOCK_DRAFT.TITLE,
    text: 'Practise your draft before it counts.',
  },
  [NAVIGATORS.MVPD]: {
    title: SCREENS.MVPD_LANDING.TITLE,
    text: 'Sign in with your TV provider to watch live games.',
  },
  [SCREENS.PHOTO_EDITOR.KEY]: {
    title: SCREENS.PHOTO_EDITOR.TITLE,
    text: 'Crop and turn the picture for your team.',
  },
  [SCREENS.OPTIMIZE_LINEUP.KEY]: {
    title: SCREENS.OPTIMIZE_LINEUP.TITLE,
    text: 'The best lineup from your roster, at one tap.',
  },
  [NAVIGATORS.PLAYER_PROFILE_CAROUSEL]: {
    title: 'Player Profile',
    text: 'A player’s season: statistics, news, matchups and videos.',
  },
  [NAVIGATORS.PROPOSE_TRADE]: {
    title: SCREENS.PROPOSE_TRADE.TITLE,
    text: 'Make another manager an offer.',
  },
  [NAVIGATORS.TRADE]: {
    title: SCREENS.TRADE.TITLE,
    text: 'Build a trade, step by step.',
  },
  [SCREENS.PUSH_NOTIFICATIONS_OPT_IN.KEY]: {
    title: SCREENS.PUSH_NOTIFICATIONS_OPT_IN.TITLE,
    text: 'Hear about injuries, trades and scores as they happen.',
  },
  [NAVIGATORS.TEAM_LOGOS]: {
    title: SCREENS.TEAM_LOGOS.TITLE,
    text: 'Choose a logo for your team.',
  },
  [SCREENS.CLAIMIX.KEY]: {
    title: SCREENS.CLAIMIX.TITLE,
    text: 'Whom to claim this week, and whom to let go.',
  },
  [NAVIGATORS.WATCH]: {
    title: SCREENS.WATCH.TITLE,
    text: 'Live games and channels.',
  },
  [NAVIGATORS.DRAFT_CLIENT]: {
    title: 'Draft Room',
    text: 'Draft your team live against your league.',
  },
  [NAVIGATORS.DRAFT_SETTINGS]: {
    title: SCREENS.DRAFT_SETTINGS.TITLE,
    text: 'Sounds, auto-pick and the look of the draft room.',
  },
  [SCREENS.AD_INTERSTITIAL.KEY]: {
    title: SCREENS.AD_INTERSTITIAL.TITLE,
    text: 'A short message from our sponsors.',
  },
  [SCREENS.COMMISSIONER_TOOLS_INVITE_MANAGER.KEY]: {
    title: SCREENS.COMMISSIONER_TOOLS_INVITE_MANAGER.TITLE,
    text: 'Invite someone to manage a team.',
  },
  [SCREENS.TRADE_MACHINE.KEY]: {
    title: SCREENS.TRADE_MACHINE.TITLE,
    text: 'Trades that would help both sides.',
  },
  [SCREENS.TRADE_ANALYZER.KEY]: {
    title: SCREENS.TRADE_ANALYZER.TITLE,
    text: 'Who gains by a trade, and how much.',
  },
}
