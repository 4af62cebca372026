/*
 * Draws the bottom tab bar and the navigator behind it. `TABS` drives both: each entry becomes one
 * `Tab.Screen`, and since all of them share `LaterScreen`, it is the route's name that decides
 * what is drawn inside. A press goes through the screen's listeners, which track it and, for the
 * tab already in view, raise the shared counter `openTabPresses`. The bar's height depends on the
 * safe area and goes to `HeightBelowScreen` as well as to the bar, so both work with the same
 * number.
 */
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import {
  getFocusedRouteNameFromRoute,
  type ParamListBase,
  type Route,
} from '@react-navigation/native'
import { useMemo } from 'react'
import { Image } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import {
  bottomTabBarStyle,
  bottomTabOptions,
  tabIconSize,
  useTabLabelStyle,
} from '@/components/header/bottomTabs'
import { HeightBelowScreen } from '@/components/scroll/spaceAtEnd'
import { openTabPresses } from '@/components/scroll/useTopOnTabPress'
import { inView } from '@/components/stack/inView'
import { steadyLayout } from '@/components/stack/steadyLayout'
import { Analytics } from '@/config/analytics/Analytics'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import { setActiveLeagueTab } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { trackingValues } from '@/tracking/trackingValues'
import { withCelebrations } from '../celebrations/withCelebrations'
import { withPlayerPoints } from '../livePoints/withPlayerPoints'
import { LaterScreen } from './LaterScreen'
import { TAB_ICONS } from './tabIcons'

const Tab = createBottomTabNavigator<ParamListBase>()

/**
 * Called once for each tab while the module loads. The function it returns is what the tab bar
 * calls with `focused`, so a tab's icon renderer stays the same function between renders.
 */
const drawIcon =
  (icon: (typeof TAB_ICONS)[keyof typeof TAB_ICONS]) =>
  ({ focused }: { focused: boolean }) => (
    <Image source={focused ? icon.on : icon.off} style={tabIconSize(focused)} />
  )

const TABS = [
  {
    name: NAVIGATORS.FEED,
    icon: drawIcon(TAB_ICONS.feed),
    label: 'navigation.feed',
    testID: 'FEED_TAB',
  },
  {
    name: NAVIGATORS.TEAM,
    icon: drawIcon(TAB_ICONS.team),
    label: 'navigation.team',
    testID: 'TEAM_ROSTER_TAB',
  },
  {
    name: NAVIGATORS.GAME_CENTER,
    icon: drawIcon(TAB_ICONS.gameCenter),
    label: 'tabBar.matchup',
    testID: 'MATCHUP_TAB',
  },
  {
    name: NAVIGATORS.PLAYERS,
    icon: drawIcon(TAB_ICONS.players),
    label: 'navigation.players',
    testID: 'ADD_PLAYERS_TAB',
  },
  {
    name: NAVIGATORS.LEAGUE,
    icon: drawIcon(TAB_ICONS.league),
    label: 'navigation.league',
    testID: 'LEAGUE_TAB',
  },
] as const

/**
 * The focused name is undefined while the tab has no nested state and no screen was asked for in
 * its params. The comparison is false then, and the tab bar stays visible.
 */
const isInDiscussion = (route: Route<string>) =>
  getFocusedRouteNameFromRoute(route) === SCREENS.FEED_DISCUSSION.KEY

const trackPress = (tab: string) => {
  if (tab === NAVIGATORS.PLAYERS) {
    Analytics.shared.trackAction(trackingValues.action.bottomNavPlayersButton)
  }
}

const HIDDEN = { display: 'none' } as const

interface Props {
  readonly route: Route<string>
}

const BaseAppBottomTabNavigator = ({ route }: Props) => {
  const insets = useSafeAreaInsets()
  const tabBarStyle = useMemo(() => bottomTabBarStyle(insets), [insets])
  const tabBarLabelStyle = useTabLabelStyle()
  useLanguage()
  // Runs during the render, not in an effect, so the current route is handed over each time,
  // before the tabs below are drawn.
  setActiveLeagueTab(route)
  return (
    <HeightBelowScreen value={tabBarStyle.height}>
      <Tab.Navigator
        backBehavior="history"
        layout={steadyLayout}
        screenLayout={inView}
        screenOptions={{ ...bottomTabOptions, tabBarLabelStyle, tabBarStyle }}
      >
        {TABS.map(({ name, icon, label, testID }) => (
          <Tab.Screen
            component={LaterScreen}
            key={name}
            listeners={({ navigation }) => ({
              tabPress: () => {
                trackPress(name)
                // The event comes before the tab changes, so `isFocused()` tells whether the tab
                // was open already. Going from feed to team leaves the counter alone, and a second
                // press on team raises it by 1. A counter, unlike a flag, changes with each
                // repeated press.
                if (navigation.isFocused()) openTabPresses.set(openTabPresses.get() + 1)
              },
            })}
            name={name}
            options={({ route: tab }) => ({
              tabBarButtonTestID: testID,
              tabBarIcon: icon,
              tabBarLabel: i18nService.t(label).toUpperCase(),
              // Discussions hide the tab bar to have more space for writing.
              tabBarStyle: isInDiscussion(tab) ? HIDDEN : tabBarStyle,
            })}
          />
        ))}
      </Tab.Navigator>
    </HeightBelowScreen>
  )
}

export const AppBottomTabNavigator = withCelebrations(withPlayerPoints(BaseAppBottomTabNavigator))
