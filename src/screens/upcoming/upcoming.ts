import { NAVIGATORS, SCREENS } from '@/navigation/screens'

/** What the user will find in the screens and flows that are still to be built, by route name. */
const UPCOMING: Readonly<Record<string, string>> = {
  [NAVIGATORS.VELORA_DASHBOARD]: 'Advice for your lineup, trades and waivers in one place.',
  [NAVIGATORS.MVPD]: 'Sign in with your TV provider to watch live games.',
  [SCREENS.PUSH_NOTIFICATIONS_OPT_IN.KEY]: 'Hear about injuries, trades and scores as they happen.',
  [SCREENS.CLAIMIX.KEY]: 'Whom to claim this week, and whom to let go.',
  [NAVIGATORS.WATCH]: 'Live games and channels.',
  [SCREENS.TRADE_MACHINE.KEY]: 'Trades that would help both sides.',
  [SCREENS.TRADE_ANALYZER.KEY]: 'Who gains by a trade, and how much.',
}

/** The screens of the flows that are still to be built; each opens on its first one. */
export const UPCOMING_SCREENS: Readonly<Record<string, readonly string[]>> = {
  [NAVIGATORS.VELORA_DASHBOARD]: [
    SCREENS.VELORA_DASHBOARD.KEY,
    SCREENS.VELORA_LEARN_MORE.KEY,
    SCREENS.LYNRIX.KEY,
    SCREENS.LYNRIX_NOTIFICATIONS.KEY,
  ],
  [NAVIGATORS.MVPD]: [
    SCREENS.MVPD_LANDING.KEY,
    SCREENS.MVPD_PROVIDER_LIST.KEY,
    SCREENS.MVPD_PROVIDER_SIGN_IN.KEY,
  ],
  [NAVIGATORS.WATCH]: [SCREENS.WATCH.KEY],
}

/** What comes in a screen, or in the flow that it belongs to. */
export const upcomingText = (name: string) => {
  const flow = Object.keys(UPCOMING_SCREENS).find((key) => UPCOMING_SCREENS[key]?.includes(name))
  return UPCOMING[name] ?? UPCOMING[flow ?? '']
}
