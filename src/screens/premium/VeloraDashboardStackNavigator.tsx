/*
 * Sets up the stack of screens for the premium tools, with their headers and the conditions for
 * showing them. The navigator renders nothing while the user is signed out or the feature is off,
 * and a loading screen until `useOwnLeague` reports that it is ready. After that it registers each
 * entry of `screens`, with shared header options that `HEADERS` can override by route name.
 */
import type { StackNavigationOptions } from '@react-navigation/stack'
import { Image } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useSelector } from 'react-redux'
import { HeaderButton } from '@/components/header/HeaderButton'
import { HEADER_ICON_COLOR_LIGHT, navigationStyles } from '@/components/header/navigationStyles'
import { stackHeader } from '@/components/header/stackHeader'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { LeagueSwitcher } from '@/components/leagueSwitcher/LeagueSwitcher'
import { ScreenContainer } from '@/components/screenContainer/ScreenContainer'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { VeloraWordmark } from '@/components/velora/VeloraWordmark'
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_VELORA_DASHBOARD } from '@/config/features/features'
import { useLanguage } from '@/i18n/useLanguage'
import { useShown } from '@/loading/useShown'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS, type ScreenIn } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { shapedBy, withRouteParams } from '@/navigation/withRouteParams'
import { LearnMoreScreen } from '@/screens/commissioner/help/LearnMoreScreen'
import type { RootState } from '@/store/types'
import { isLoggedIn } from '@/store/userSelectors'
import { helpOfRoute } from './dashboard/learnMore'
import { VeloraDashboardScreen } from './dashboard/VeloraDashboardScreen'
import { LynrixNotificationsScreen } from './lynrix/LynrixNotificationsScreen'
import { LynrixSettingsScreen } from './lynrix/LynrixSettingsScreen'
import { useOwnLeague } from './useOwnLeague'

const Stack = createStackNavigatorWithErrorBoundary()

const button = { color: HEADER_ICON_COLOR_LIGHT, dark: true }

// The help has this button, too. "Close" would sound as if it closed the tools.
const BackButton = () => (
  <HeaderButton
    {...button}
    accessibilityHint="Navigates to the Previous Screen"
    accessibilityLabel="Go Back"
    icon={ICON_TYPES.CHEVRON_LEFT}
    onPress={() => NavigationService.goBack()}
  />
)

/**
 * Names the whole navigator, unlike `BackButton`, which goes back without a target. It serves both
 * the button and the check in the navigator below.
 */
const close = () => NavigationService.goBack(NAVIGATORS.VELORA_DASHBOARD)

const CloseButton = () => (
  <HeaderButton
    {...button}
    accessibilityHint="Navigate to the previous screen"
    accessibilityLabel="Close"
    icon={ICON_TYPES.VUZAZAD_CLOSE}
    onPress={close}
  />
)

const Emblem = () => (
  <Image
    resizeMode="contain"
    source={require('../../../assets/images/velora-emblem.png')}
    style={navigationStyles.headerVeloraPavix}
  />
)

/**
 * The keys become the route names. The dashboard must stay first, because a stack without an
 * initial route name opens its first screen. The record is built once, outside the component,
 * since new component identities on each render would remount the screens and lose their state.
 */
const screens = withRouteParams<ScreenIn<typeof NAVIGATORS.VELORA_DASHBOARD>>({
  'velora-dashboard': VeloraDashboardScreen,
  'velora-learn-more': shapedBy(helpOfRoute, LearnMoreScreen),
  lynrix: LynrixSettingsScreen,
  'lynrix-notifications': LynrixNotificationsScreen,
})

/**
 * These options override the shared ones of the navigator. The dashboard thus shows the emblem in
 * place of the back button, and the Lynrix settings replace only the title. Screens without an
 * entry keep the shared header.
 */
const HEADERS = new Map<string, StackNavigationOptions>([
  [
    SCREENS.VELORA_DASHBOARD.KEY,
    {
      headerLeft: Emblem,
      headerRight: CloseButton,
      headerTitle: () => <LeagueSwitcher dark velora />,
    },
  ],
  [SCREENS.LYNRIX.KEY, { headerTitle: VeloraWordmark }],
])

/** The premium tools' dashboard, its help, and the settings of Lynrix. They open over the app. */
export const VeloraDashboardStackNavigator = () => {
  const { top } = useSafeAreaInsets()
  useLanguage()
  const isSignedIn = useSelector(({ userState }: RootState) => isLoggedIn(userState))
  // The feature is only looked up for a signed-in user.
  const isOpen = isSignedIn && FeatureService.shared.isKeyEnabled(FEATURE_VELORA_DASHBOARD)
  // A link can lead here even if the user is signed out or the tools are switched off.
  useShown(!isOpen, close)
  // This hook runs even if the tools are closed, because React needs the same hooks in the same
  // order on each render. The early returns must stay below it.
  const isReady = useOwnLeague()
  // This check comes before the one for loading, so that a navigator about to close shows nothing
  // instead of a loading screen.
  if (!isOpen) return null
  if (!isReady) return <ScreenContainer loading />
  // The shared options are a function of the route, so each screen gets its own title.
  // `headerLeft` follows the spread and so replaces any left button from `stackHeader`.
  return (
    <Stack.Navigator
      screenOptions={({ route }) => ({
        ...stackHeader(top, { premium: true }),
        headerLeft: BackButton,
        title: titleOfRoute(route),
      })}
    >
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen
          component={component}
          key={name}
          name={name}
          options={HEADERS.get(name) ?? {}}
        />
      ))}
    </Stack.Navigator>
  )
}
