import type { Route } from '@react-navigation/native'
import type { ComponentType } from 'react'
import { onDemand } from '@/navigation/onDemand'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'

type RouteScreen = ComponentType<{
  readonly navigation: { readonly goBack: () => void }
  readonly route: Route<string>
}>

/** The screens and flows that are there already, by route name. */
const BUILT: Readonly<Record<string, RouteScreen>> = {
  [NAVIGATORS.SETTINGS]: onDemand(() =>
    import('@/screens/settings/SettingsStackNavigator').then(
      (module) => module.SettingsStackNavigator,
    ),
  ),
  [SCREENS.AD_INTERSTITIAL.KEY]: onDemand(() =>
    import('../adInterstitial/AdInterstitialScreen').then((module) => module.AdInterstitialScreen),
  ),
  [SCREENS.CELEBRATION.KEY]: onDemand(() =>
    import('../celebrations/CelebrationScreen').then((module) => module.CelebrationScreen),
  ),
  [SCREENS.WEB_VIEW.KEY]: onDemand(() =>
    import('./WebPageRoute').then((module) => module.WebPageRoute),
  ),
}

const UpcomingScreen = onDemand(() =>
  import('@/screens/upcoming/UpcomingScreen').then((module) => module.UpcomingScreen),
)

const UpcomingStack = onDemand(() =>
  import('@/screens/upcoming/UpcomingStack').then((module) => module.UpcomingStack),
)

const isFlow = (name: string) => name.endsWith('-navigator')

/** What a route draws. Its code is read when it is first opened. */
export const screenOf = (name: string): RouteScreen =>
  BUILT[name] ?? (isFlow(name) ? UpcomingStack : UpcomingScreen)
