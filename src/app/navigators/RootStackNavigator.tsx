import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { useLanguage } from '@/i18n/useLanguage'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { LaterScreen } from './LaterScreen'
import { MainStackNavigator } from './MainStackNavigator'
import { ROOT_HEADERS } from './rootHeaders'

const Stack = createStackNavigatorWithErrorBoundary()

/** The flows that open over the app, in the order of their routes. */
const FLOWS = [
  NAVIGATORS.ACCEPT_TRADE,
  NAVIGATORS.ADD_PLAYER,
  SCREENS.CELEBRATION.KEY,
  NAVIGATORS.CREATE_LEAGUE,
  NAVIGATORS.COMMISSIONER_TOOLS,
  SCREENS.COMMISSIONER_TOOLS_REMOVE_TEAMS.KEY,
  SCREENS.COMPARE_PLAYERS.KEY,
  SCREENS.EDIT_ROSTER_LINEUP.KEY,
  SCREENS.FAN_LEAGUES_FILTERS.KEY,
  NAVIGATORS.VELORA_DASHBOARD,
  NAVIGATORS.JOIN_LEAGUE,
  SCREENS.LIVE_DRAFT_LOBBY.KEY,
  NAVIGATORS.MOCK_DRAFT,
  NAVIGATORS.MVPD,
  SCREENS.PHOTO_EDITOR.KEY,
  SCREENS.OPTIMIZE_LINEUP.KEY,
  NAVIGATORS.PLAYER_PROFILE_CAROUSEL,
  NAVIGATORS.PROPOSE_TRADE,
  NAVIGATORS.TRADE,
  SCREENS.PUSH_NOTIFICATIONS_OPT_IN.KEY,
  NAVIGATORS.SETTINGS,
  NAVIGATORS.TEAM_LOGOS,
  SCREENS.CLAIMIX.KEY,
  NAVIGATORS.WATCH,
  NAVIGATORS.DRAFT_CLIENT,
  NAVIGATORS.DRAFT_SETTINGS,
  SCREENS.AD_INTERSTITIAL.KEY,
  SCREENS.COMMISSIONER_TOOLS_INVITE_MANAGER.KEY,
  SCREENS.TRADE_MACHINE.KEY,
  SCREENS.TRADE_ANALYZER.KEY,
  SCREENS.WEB_VIEW.KEY,
]

const modal = {
  animation: 'none',
  gestureEnabled: false,
  headerShown: false,
  headerTitleAlign: 'center',
  presentation: 'modal',
} as const

/** The screen below stays in view where one of these draws nothing. */
const SEE_THROUGH: readonly string[] = [
  SCREENS.EDIT_ROSTER_LINEUP.KEY,
  SCREENS.OPTIMIZE_LINEUP.KEY,
  NAVIGATORS.PLAYER_PROFILE_CAROUSEL,
]

export const RootStackNavigator = () => {
  useLanguage()
  const { top } = useSafeAreaInsets()
  return (
    <Stack.Navigator screenOptions={modal}>
      <Stack.Screen component={MainStackNavigator} name={NAVIGATORS.MAIN} />
      {FLOWS.map((name) => (
        <Stack.Screen
          component={LaterScreen}
          key={name}
          name={name}
          options={({ route }) => ({
            title: titleOfRoute(route),
            ...(SEE_THROUGH.includes(name) && { presentation: 'transparentModal' }),
            ...ROOT_HEADERS[name]?.(top),
          })}
        />
      ))}
    </Stack.Navigator>
  )
}
