/*
 * Builds the stack navigator of a tab from a table of settings for each tab and the screens of the
 * caller. Wrapping the first screen and making its header and the back button happen once, when
 * `createTabStack` is called; the component it returns adds the safe-area inset and the titles as
 * it renders. The first entry of `screens` is the tab's home, so the order of the keys decides
 * which screen gets the notices and the home header.
 */
import type { StackNavigationOptions } from '@react-navigation/stack'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { ScreenWithNotices } from '@/components/draftAlert/ScreenWithNotices'
import { stackHeader } from '@/components/header/stackHeader'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { useLanguage } from '@/i18n/useLanguage'
import { VELORA_TABS } from '@/navigation/navigators'
import { NAVIGATORS, type ScreenIn } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { type RouteScreen, type ScreensOf, withRouteParams } from '@/navigation/withRouteParams'
import { trackingValues } from '@/tracking/trackingValues'
import { type TabLook, tabBackButton, tabHeader } from './tabHeader'

const {
  action: { feedHomeButton, gamesHomeButton, standingsHomeButton, teamHomeButton },
  view,
} = trackingValues

interface Tab extends Omit<TabLook, 'premium'> {
  /** Whether the first screen shows the draft alert and site messages. */
  readonly hasNotices: boolean
}

/**
 * `satisfies` checks each entry against `Tab` but keeps the exact keys, from which
 * `createTabStack` takes the names it accepts.
 */
const TABS = {
  [NAVIGATORS.FEED]: {
    backAction: feedHomeButton,
    hasNotices: true,
    homeAction: feedHomeButton,
    view: view.feed,
  },
  [NAVIGATORS.TEAM]: {
    backTestID: 'TEAM_ROSTER_NAVIGATOR_BACK_BUTTON',
    hasNotices: true,
    homeAction: teamHomeButton,
    view: view.teamRosterLanding,
  },
  [NAVIGATORS.GAME_CENTER]: {
    backAction: gamesHomeButton,
    hasNotices: true,
    homeAction: gamesHomeButton,
    view: view.gameCenterMatchup,
  },
  [NAVIGATORS.PLAYERS]: {
    hasNotices: false,
    homeAction: standingsHomeButton,
    view: view.players,
  },
  [NAVIGATORS.LEAGUE]: {
    backAction: standingsHomeButton,
    hasNotices: true,
    homeAction: standingsHomeButton,
    view: view.leagueStandings,
  },
} satisfies Readonly<Record<string, Tab>>

/**
 * Each call makes a new component type, so this must not run during a render: React would unmount
 * the screen and lose its state each time.
 */
const withNotices = (Screen: RouteScreen): RouteScreen => {
  const FirstScreen: RouteScreen = (props) => (
    <ScreenWithNotices>
      <Screen {...props} />
    </ScreenWithNotices>
  )
  return FirstScreen
}

/**
 * Makes a tab's stack from its screens, with header, home button, league switcher and error
 * boundary. `options` sets further options for single screens.
 */
export const createTabStack = <Name extends keyof typeof TABS>(
  name: Name,
  screens: ScreensOf<ScreenIn<Name>>,
  options: { readonly [Screen in ScreenIn<Name>]?: StackNavigationOptions } = {},
) => {
  const Stack = createStackNavigatorWithErrorBoundary()
  const tab: Tab & TabLook = { ...TABS[name], premium: VELORA_TABS.includes(name) }
  const backButton = tabBackButton(tab)
  // Widened to plain string keys, because the route names from `Object.entries` are strings. A
  // route without options gives `undefined`, which spreads to nothing.
  const own: Readonly<Record<string, StackNavigationOptions | undefined>> = options
  const routes = Object.entries<RouteScreen>(withRouteParams(screens)).map(
    ([route, Screen], index) => ({
      component: index === 0 && tab.hasNotices ? withNotices(Screen) : Screen,
      header: index === 0 ? tabHeader(tab) : {},
      route,
    }),
  )

  // Later spreads win: first the title, then the home header, then the caller's options for that
  // screen. The first screen's header has a `headerLeft` of its own, so the home button takes the
  // place of the back button set for the whole stack.
  return function TabStack() {
    const { top } = useSafeAreaInsets()
    useLanguage()
    return (
      <Stack.Navigator
        screenOptions={{
          ...stackHeader(top, { premium: tab.premium }),
          headerLeft: backButton,
        }}
      >
        {routes.map(({ component, header, route }) => (
          <Stack.Screen
            component={component}
            key={route}
            name={route}
            options={({ route: opened }) => ({
              title: titleOfRoute(opened),
              ...header,
              ...own[route],
            })}
          />
        ))}
      </Stack.Navigator>
    )
  }
}
