import { NAVIGATORS, SCREENS } from '@/navigation/screens'

/** What the user will find in the screens and flows that are still to be built, by route name. */
const UPCOMING: Readonly<Record<string, string>> = {
  [NAVIGATORS.MVPD]: 'Sign in with your TV provider to watch live games.',
  [NAVIGATORS.WATCH]: 'Live games and channels.',
}

/** The screens of the flows that are still to be built; each opens on its first one. */
export const UPCOMING_SCREENS: Readonly<Record<string, readonly string[]>> = {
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
