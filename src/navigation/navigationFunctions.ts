import { getFocusedRouteNameFromRoute, type Route } from '@react-navigation/native'
import { steadyNow } from '@/platform/storage/steadyClock'
import { debounceLeading } from '@/util/debounce'
import type { Jump } from './jumps'
import { NavigationService } from './NavigationService'
import { NAVIGATORS, SCREENS } from './screens'

const TAP_WINDOW = 500
// If a tap opens nothing, taps work again after this time, in ms.
const LONGEST_FLIGHT = 1000

let navigatingSince: number | null = null
let focusedTab: string | null | undefined = null

export const setIsNavigating = (isNavigating: boolean) => {
  navigatingSince = isNavigating ? steadyNow() : null
}

const isNavigating = () =>
  navigatingSince !== null && steadyNow() - navigatingSince < LONGEST_FLIGHT

// Shared by all taps, since the second tap of a double tap can hit the screen that just opened.
const ignoringDoubleTaps = debounceLeading((go: () => void) => {
  if (isNavigating()) return
  setIsNavigating(true)
  go()
}, TAP_WINDOW)

const debounced =
  (go: Jump): Jump =>
  (name, ...args) =>
    ignoringDoubleTaps(() => go(name, ...args))

/** For taps on cards and rows: a double tap opens one screen. */
export const debouncedNavigate = debounced(NavigationService.navigate)
export const debouncedPush = debounced(NavigationService.push)

/** Opens the premium dashboard. */
export const navigateToVelora = (fromScreen: string, fromActionAnalytics: object) =>
  debouncedNavigate(NAVIGATORS.VELORA_DASHBOARD, {
    screen: SCREENS.VELORA_DASHBOARD.KEY,
    params: { fromScreen, fromActionAnalytics },
  })

let tellTabsDrawn: () => void

/**
 * Resolves when the league's tabs are first drawn, after start-up and once their code has loaded.
 * Until then, the back button closes a whole flow instead of the flow's last screen.
 */
export const leagueTabsDrawn = new Promise<void>((resolve) => {
  tellTabsDrawn = resolve
})

export const setActiveLeagueTab = (route: Partial<Route<string>>) => {
  focusedTab = getFocusedRouteNameFromRoute(route)
  tellTabsDrawn()
}

/** The route name of the tab in view. Missing until the tabs have been drawn. */
export const activeLeagueTab = () => focusedTab
