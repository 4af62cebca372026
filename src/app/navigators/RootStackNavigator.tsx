/*
 * Builds the outermost stack, with the main navigator as its first screen and the names in
 * `OVER_APP` as modals that open over it. These all share `LaterScreen` and differ only in their
 * options. The options are merged from general to specific, so the order of the spreads decides
 * which header a route gets.
 */
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { useTitles } from '@/i18n/useLanguage'
import { useHasStarted } from '@/loading/useHasStarted'
import { ROOT } from '@/navigation/navigators'
import { NAVIGATORS, SCREENS, screensIn } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { LaterScreen } from './LaterScreen'
import { MainStackNavigator } from './MainStackNavigator'
import { ROOT_HEADERS, waitingHeader } from './rootHeaders'

const Stack = createStackNavigatorWithErrorBoundary()

/**
 * Each name is both the React key and the route's name, so it may occur only once, also among
 * those that `screensIn(ROOT)` adds.
 */
const OVER_APP = [
  NAVIGATORS.ACCEPT_TRADE,
  NAVIGATORS.ADD_PLAYER,
  NAVIGATORS.CREATE_LEAGUE,
  NAVIGATORS.COMMISSIONER_TOOLS,
  NAVIGATORS.VELORA_DASHBOARD,
  NAVIGATORS.JOIN_LEAGUE,
  NAVIGATORS.MOCK_DRAFT,
  NAVIGATORS.MVPD,
  NAVIGATORS.PLAYER_PROFILE_CAROUSEL,
  NAVIGATORS.PROPOSE_TRADE,
  NAVIGATORS.TRADE,
  NAVIGATORS.SETTINGS,
  NAVIGATORS.TEAM_LOGOS,
  NAVIGATORS.WATCH,
  NAVIGATORS.DRAFT_CLIENT,
  NAVIGATORS.DRAFT_SETTINGS,
  ...screensIn(ROOT),
]

/**
 * No header by default. `waitingHeader` and the entries of `ROOT_HEADERS` switch it on for single
 * routes by setting `headerShown` again.
 */
const modal = {
  animation: 'none',
  gestureEnabled: false,
  headerShown: false,
  headerTitleAlign: 'center',
  presentation: 'modal',
} as const

/** Transparent screens. The screen below them stays visible. */
const SEE_THROUGH: readonly string[] = [
  SCREENS.EDIT_ROSTER_LINEUP.KEY,
  SCREENS.OPTIMIZE_LINEUP.KEY,
  NAVIGATORS.PLAYER_PROFILE_CAROUSEL,
]

export const RootStackNavigator = () => {
  useTitles()
  const { top } = useSafeAreaInsets()
  const hasStarted = useHasStarted()
  // `ROOT_HEADERS` is spread last, so a route listed there has its own header even before the
  // start: compare players loses the waiting header's back button and gets a close button on the
  // right. A route without an entry shows the waiting header until `hasStarted`, then falls back
  // to the hidden one.
  return (
    <Stack.Navigator screenOptions={modal}>
      <Stack.Screen component={MainStackNavigator} name={NAVIGATORS.MAIN} />
      {OVER_APP.map((name) => (
        <Stack.Screen
          component={LaterScreen}
          key={name}
          name={name}
          options={({ route }) => ({
            title: titleOfRoute(route),
            ...(SEE_THROUGH.includes(name) && { presentation: 'transparentModal' }),
            ...(!hasStarted && waitingHeader(top)),
            ...ROOT_HEADERS[name]?.(top),
          })}
        />
      ))}
    </Stack.Navigator>
  )
}
