import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import {
  getFocusedRouteNameFromRoute,
  type ParamListBase,
  type Route,
} from '@react-navigation/native'
import { Image } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import {
  navigationStyles,
  TAB_BAR_ACTIVE_TINT_COLOR,
  TAB_BAR_ICON_FOCUSED_SIZE,
  TAB_BAR_ICON_SIZE,
  TAB_BAR_INACTIVE_TINT_COLOR,
  TAB_BAR_REACH,
} from '@/components/header/navigationStyles'
import { inView } from '@/components/stack/inView'
import { Analytics } from '@/config/analytics/Analytics'
import { allowFontScaling } from '@/config/environment/constants'
import { i18nService } from '@/i18n/i18nService'
import { useLanguage } from '@/i18n/useLanguage'
import { setActiveLeagueTab } from '@/navigation/navigationFunctions'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { trackingValues } from '@/tracking/trackingValues'
import { withCelebrations } from '../celebrations/withCelebrations'
import { withPlayerPoints } from '../livePoints/withPlayerPoints'
import { LaterScreen } from './LaterScreen'
import { TAB_ICONS } from './tabIcons'
import { withOwnLeague } from './withOwnLeague'

const Tab = createBottomTabNavigator<ParamListBase>()

const TAB_BAR_HEIGHT = 64

const TABS = [
  { name: NAVIGATORS.FEED, icon: TAB_ICONS.feed, label: 'navigation.feed', testID: 'FEED_TAB' },
  {
    name: NAVIGATORS.TEAM,
    icon: TAB_ICONS.team,
    label: 'navigation.team',
    testID: 'TEAM_ROSTER_TAB',
  },
  {
    name: NAVIGATORS.GAME_CENTER,
    icon: TAB_ICONS.gameCenter,
    label: 'tabBar.matchup',
    testID: 'MATCHUP_TAB',
  },
  {
    name: NAVIGATORS.PLAYERS,
    icon: TAB_ICONS.players,
    label: 'navigation.players',
    testID: 'ADD_PLAYERS_TAB',
  },
  {
    name: NAVIGATORS.LEAGUE,
    icon: TAB_ICONS.league,
    label: 'navigation.league',
    testID: 'LEAGUE_TAB',
  },
] as const

const sized = (size: number) => ({ height: size, width: size })

const drawIcon =
  (icon: (typeof TABS)[number]['icon']) =>
  ({ focused }: { focused: boolean }) => (
    <Image
      source={focused ? icon.on : icon.off}
      style={sized(focused ? TAB_BAR_ICON_FOCUSED_SIZE : TAB_BAR_ICON_SIZE)}
    />
  )

const isInDiscussion = (route: Route<string>) =>
  getFocusedRouteNameFromRoute(route) === SCREENS.FEED_DISCUSSION.KEY

/** The players have many doors; this one is counted. */
const trackPress = (tab: string) => {
  if (tab === NAVIGATORS.PLAYERS) {
    Analytics.shared.trackAction(trackingValues.action.bottomNavPlayersButton)
  }
}

interface Props {
  readonly route: Route<string>
}

const BaseAppBottomTabNavigator = ({ route }: Props) => {
  const { bottom, left, right } = useSafeAreaInsets()
  const tabBarStyle = {
    height: TAB_BAR_HEIGHT + bottom,
    // What reaches past the window lets a browser push the whole app aside.
    paddingHorizontal: Math.max(left, right) + TAB_BAR_REACH,
  }
  useLanguage()
  setActiveLeagueTab(route)
  return (
    <Tab.Navigator
      backBehavior="history"
      screenLayout={inView}
      screenOptions={{
        headerShown: false,
        tabBarAllowFontScaling: allowFontScaling,
        tabBarActiveTintColor: TAB_BAR_ACTIVE_TINT_COLOR,
        tabBarHideOnKeyboard: true,
        tabBarInactiveTintColor: TAB_BAR_INACTIVE_TINT_COLOR,
        tabBarItemStyle: navigationStyles.tabBarItem,
        tabBarLabelPosition: 'below-icon',
        tabBarLabelStyle: navigationStyles.tabBarLabel,
        tabBarStyle,
      }}
    >
      {TABS.map(({ name, icon, label, testID }) => (
        <Tab.Screen
          component={LaterScreen}
          key={name}
          listeners={{ tabPress: () => trackPress(name) }}
          name={name}
          options={({ route: tab }) => ({
            tabBarButtonTestID: testID,
            tabBarIcon: drawIcon(icon),
            tabBarLabel: i18nService.t(label).toUpperCase(),
            // Who writes in a discussion needs the room.
            tabBarStyle: isInDiscussion(tab) ? { display: 'none' } : tabBarStyle,
          })}
        />
      ))}
    </Tab.Navigator>
  )
}

export const AppBottomTabNavigator = withOwnLeague(
  withCelebrations(withPlayerPoints(BaseAppBottomTabNavigator)),
)
