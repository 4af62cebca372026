import { createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import type { ParamListBase, Route } from '@react-navigation/native'
import { Image } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { allowFontScaling } from '@/config/environment/constants'
import { i18nService } from '@/i18n/i18nService'
import { setActiveLeagueTab } from '@/navigation/navigationFunctions'
import {
  navigationStyles,
  TAB_BAR_ACTIVE_TINT_COLOR,
  TAB_BAR_ICON_FOCUSED_SIZE,
  TAB_BAR_ICON_SIZE,
  TAB_BAR_INACTIVE_TINT_COLOR,
} from '@/navigation/navigationStyles'
import { NAVIGATORS } from '@/navigation/screens'
import { TAB_ICONS } from './tabIcons'
import { UpcomingScreen } from './upcomingScreen'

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
    label: 'navigation.matchup',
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
]

const sized = (size: number) => ({ height: size, width: size })

const drawIcon =
  (icon: (typeof TABS)[number]['icon']) =>
  ({ focused }: { focused: boolean }) => (
    <Image
      source={focused ? icon.on : icon.off}
      style={sized(focused ? TAB_BAR_ICON_FOCUSED_SIZE : TAB_BAR_ICON_SIZE)}
    />
  )

interface Props {
  readonly route: Route<string>
}

export const AppBottomTabNavigator = ({ route }: Props) => {
  const { bottom } = useSafeAreaInsets()
  setActiveLeagueTab(route)
  return (
    <Tab.Navigator
      backBehavior="history"
      screenOptions={{
        headerShown: false,
        tabBarAllowFontScaling: allowFontScaling,
        tabBarActiveTintColor: TAB_BAR_ACTIVE_TINT_COLOR,
        tabBarHideOnKeyboard: true,
        tabBarInactiveTintColor: TAB_BAR_INACTIVE_TINT_COLOR,
        tabBarItemStyle: navigationStyles.tabBarItem,
        tabBarLabelPosition: 'below-icon',
        tabBarLabelStyle: navigationStyles.tabBarLabel,
        tabBarStyle: { height: TAB_BAR_HEIGHT + bottom },
      }}
    >
      {TABS.map(({ name, icon, label, testID }) => (
        <Tab.Screen
          component={UpcomingScreen}
          key={name}
          name={name}
          options={{
            tabBarButtonTestID: testID,
            tabBarIcon: drawIcon(icon),
            tabBarLabel: i18nService.t(label).toUpperCase(),
          }}
        />
      ))}
    </Tab.Navigator>
  )
}
