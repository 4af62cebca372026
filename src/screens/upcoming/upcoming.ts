import { NAVIGATORS, SCREENS } from '@/navigation/screens'

/** What the user will find in the screens and flows that are still to be built, by route name. */
const UPCOMING: Readonly<Record<string, string>> = {
  [SCREENS.LEAGUE_INFORMATION.KEY]: 'The rules of the league, for everybody to read.',
  [NAVIGATORS.CREATE_LEAGUE]: 'Start a league of your own and invite your friends.',
  [NAVIGATORS.COMMISSIONER_TOOLS]: 'Everything a commissioner needs to run the league.',
  [SCREENS.COMMISSIONER_TOOLS_REMOVE_TEAMS.KEY]: 'Make room in the league before its draft.',
  [SCREENS.FAN_LEAGUES_FILTERS.KEY]: 'Find a public league that suits you.',
  [NAVIGATORS.VELORA_DASHBOARD]: 'Advice for your lineup, trades and waivers in one place.',
  [NAVIGATORS.JOIN_LEAGUE]: 'Join friends with an invitation, or find an open league.',
  [SCREENS.LIVE_DRAFT_LOBBY.KEY]: 'Wait here for the next live draft to fill up.',
  [NAVIGATORS.MOCK_DRAFT]: 'Practise your draft before it counts.',
  [NAVIGATORS.MVPD]: 'Sign in with your TV provider to watch live games.',
  [SCREENS.PUSH_NOTIFICATIONS_OPT_IN.KEY]: 'Hear about injuries, trades and scores as they happen.',
  [SCREENS.CLAIMIX.KEY]: 'Whom to claim this week, and whom to let go.',
  [NAVIGATORS.WATCH]: 'Live games and channels.',
  [NAVIGATORS.DRAFT_CLIENT]: 'Draft your team live against your league.',
  [NAVIGATORS.DRAFT_SETTINGS]: 'Sounds, auto-pick and the look of the draft room.',
  [SCREENS.COMMISSIONER_TOOLS_INVITE_MANAGER.KEY]: 'Invite someone to manage a team.',
  [SCREENS.TRADE_MACHINE.KEY]: 'Trades that would help both sides.',
  [SCREENS.TRADE_ANALYZER.KEY]: 'Who gains by a trade, and how much.',
}

/** The screens of the flows that are still to be built; each opens on its first one. */
export const UPCOMING_SCREENS: Readonly<Record<string, readonly string[]>> = {
  [NAVIGATORS.CREATE_LEAGUE]: [SCREENS.CREATE_LEAGUE.KEY],
  [NAVIGATORS.COMMISSIONER_TOOLS]: [
    SCREENS.COMMISSIONER_TOOLS.KEY,
    SCREENS.COMMISSIONER_TOOLS_LEARN_MORE.KEY,
    SCREENS.COMMISSIONER_TOOLS_DIVISIONS.KEY,
    SCREENS.COMMISSIONER_TOOLS_DRAFT_SETTINGS.KEY,
    SCREENS.COMMISSIONER_TOOLS_KEEPER_NOTE.KEY,
    SCREENS.COMMISSIONER_TOOLS_KEEPER_SETTINGS.KEY,
    SCREENS.COMMISSIONER_TOOLS_LEAGUE_INFO.KEY,
    SCREENS.COMMISSIONER_TOOLS_PLAYOFFS_AND_TIES.KEY,
    SCREENS.COMMISSIONER_TOOLS_TEAMS.KEY,
    SCREENS.COMMISSIONER_TOOLS_SCORING.KEY,
    SCREENS.COMMISSIONER_TOOLS_WAIVERS_ADDS_TRADES.KEY,
    SCREENS.COMMISSIONER_TOOLS_MANAGERS_COMANAGERS.KEY,
    SCREENS.COMMISSIONER_TOOLS_EDIT_TEAM_MANAGERS.KEY,
  ],
  [NAVIGATORS.VELORA_DASHBOARD]: [
    SCREENS.VELORA_DASHBOARD.KEY,
    SCREENS.VELORA_LEARN_MORE.KEY,
    SCREENS.LYNRIX.KEY,
    SCREENS.LYNRIX_NOTIFICATIONS.KEY,
  ],
  [NAVIGATORS.JOIN_LEAGUE]: [
    SCREENS.JOIN_LEAGUE.KEY,
    SCREENS.CUSTOM_LEAGUES.KEY,
    SCREENS.FAN_LEAGUES.KEY,
    SCREENS.FAN_LEAGUES_APPLY.KEY,
    SCREENS.FAN_LEAGUES_JOIN.KEY,
    SCREENS.JOIN_LEAGUE_SUMMARY.KEY,
    SCREENS.RECEIVED_INVITE.KEY,
  ],
  [NAVIGATORS.MOCK_DRAFT]: [SCREENS.MOCK_DRAFT.KEY, SCREENS.MOCK_DRAFT_JOIN.KEY],
  [NAVIGATORS.MVPD]: [
    SCREENS.MVPD_LANDING.KEY,
    SCREENS.MVPD_PROVIDER_LIST.KEY,
    SCREENS.MVPD_PROVIDER_SIGN_IN.KEY,
  ],
  [NAVIGATORS.WATCH]: [SCREENS.WATCH.KEY],
  [NAVIGATORS.DRAFT_CLIENT]: [SCREENS.DRAFT_BOARD.KEY],
  [NAVIGATORS.DRAFT_SETTINGS]: [SCREENS.DRAFT_SETTINGS.KEY],
}

/** What comes in a screen, or in the flow that it belongs to. */
export const upcomingText = (name: string) => {
  const flow = Object.keys(UPCOMING_SCREENS).find((key) => UPCOMING_SCREENS[key]?.includes(name))
  return UPCOMING[name] ?? UPCOMING[flow ?? '']
}
