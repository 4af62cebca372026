/*
 * Builds the stack that holds home, the other pages of the main navigator and the tabs. Home is
 * imported directly and drawn at once, while the pages and the tabs go through `LaterScreen`.
 * Until the app has started, this stack also draws a header for the tabs, worked out from the
 * names in the navigation state. After that it hides its own header there.
 */
import { useNavigationState } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HeaderButton } from '@/components/header/HeaderButton'
import { stackHeader } from '@/components/header/stackHeader'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { useTitles } from '@/i18n/useLanguage'
import { useHasStarted } from '@/loading/useHasStarted'
import { stepsTo } from '@/navigation/appAddresses'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS, screensIn } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { withRouteParams } from '@/navigation/withRouteParams'
import { HomeScreen } from '@/screens/home/HomeScreen'
import { HomeLogo, SettingsButton, SignInButton } from './homeHeader'
import { LaterScreen, SiteMessage, TeamAhead, WatchLiveCallToAction } from './LaterScreen'
import { waitingTabHeader } from './rootHeaders'

const Stack = createStackNavigatorWithErrorBoundary()

const { home } = withRouteParams<typeof SCREENS.HOME.KEY>({
  home: ({ griffonSessionId }) => (
    <View style={styles.home}>
      <HomeScreen griffonSessionId={griffonSessionId} WatchCallToAction={WatchLiveCallToAction} />
      <SiteMessage />
      <TeamAhead />
    </View>
  ),
})

/**
 * Home is left out because it is registered below with its own component and header. React
 * Navigation rejects two screens of the same name in one navigator.
 */
const PAGES = screensIn(NAVIGATORS.MAIN).filter((name) => name !== SCREENS.HOME.KEY)

const BackButton = () => (
  <HeaderButton
    accessibilityHint="Navigates to the Previous Screen"
    accessibilityLabel="Go Back"
    icon={ICON_TYPES.CHEVRON_LEFT}
    onPress={() => NavigationService.goBack()}
  />
)

const homeHeader = {
  headerLeft: SettingsButton,
  headerRight: SignInButton,
  headerTitle: HomeLogo,
}

export const MainStackNavigator = () => {
  const { top } = useSafeAreaInsets()
  const hasStarted = useHasStarted()
  // The names of the tab and its screen, until the tabs have their own headers.
  const place = useNavigationState((state) => {
    // From here on the result stays null, so later navigation no longer redraws this stack. Before
    // the start, the names after `NAVIGATORS.APP` are joined into one string, because equal
    // strings compare as equal where a new array would not. A tab `a` with a screen `b` gives
    // "a,b", which is split again for `waitingTabHeader`. With nothing after the tabs' name, the
    // header gets empty names and shows the home button without a title.
    if (hasStarted) return null
    const names = stepsTo(state).map(({ name }) => name)
    return names.slice(names.indexOf(NAVIGATORS.APP) + 1).join()
  })
  useTitles()
  return (
    <Stack.Navigator
      screenOptions={({ route }) => ({
        ...stackHeader(top),
        headerLeft: BackButton,
        title: titleOfRoute(route),
      })}
    >
      <Stack.Screen component={home} name={SCREENS.HOME.KEY} options={homeHeader} />
      {PAGES.map((name) => (
        <Stack.Screen component={LaterScreen} key={name} name={name} />
      ))}
      <Stack.Screen
        component={LaterScreen}
        name={NAVIGATORS.APP}
        options={
          place === null ? { headerShown: false } : waitingTabHeader(top, ...place.split(','))
        }
      />
    </Stack.Navigator>
  )
}

const styles = StyleSheet.create({ home: { flex: 1 } })
