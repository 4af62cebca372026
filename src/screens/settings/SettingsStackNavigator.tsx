/*
 * Registers the settings screens in a stack of their own, with a shared header that has a back and
 * a close button. The table of screens drives the registration, and builds for the store leave out
 * the screens listed for developers. Back moves one step through the navigation service, while
 * close uses the navigation object given to the whole stack. Web pages get a wrapper that handles
 * a missing address.
 */
import { useEffect } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HeaderButton } from '@/components/header/HeaderButton'
import { stackHeader } from '@/components/header/stackHeader'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { AppEnvironments, appEnv } from '@/config/buildEnvironment'
import { useLanguage } from '@/i18n/useLanguage'
import { NavigationService } from '@/navigation/NavigationService'
import { type NAVIGATORS, SCREENS, type ScreenIn } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { type ParamsOf, withRouteParams } from '@/navigation/withRouteParams'
import { withLeagues } from '../home/LeaguesLoading'
import { WebViewScreen } from '../webView/WebViewScreen'
import { AboutQORVuzazadScreen } from './AboutQORVuzazadScreen'
import { ABTestsScreen } from './developer/ABTestsScreen'
import { FeatureFlagsScreen } from './developer/FeatureFlagsScreen'
import { ImpersonateUserScreen } from './developer/ImpersonateUserScreen'
import { LeaguePushNotificationsScreen } from './notifications/LeaguePushNotificationsScreen'
import { PushNotificationsScreen } from './notifications/PushNotificationsScreen'
import { SettingsScreen } from './SettingsScreen'

const Stack = createStackNavigatorWithErrorBoundary()

const HINT = 'Navigate to the previous screen'

/**
 * Goes through `NavigationService`, so it needs no navigation prop and steps back from the screen
 * in view.
 */
const BackButton = () => (
  <HeaderButton
    accessibilityHint={HINT}
    accessibilityLabel="Go back"
    icon={ICON_TYPES.CHEVRON_LEFT}
    onPress={() => NavigationService.goBack()}
    testID="SETTINGS_NAVIGATOR_BACK_BUTTON"
  />
)

const CloseButton = ({ onPress }: { readonly onPress: () => void }) => (
  <HeaderButton
    accessibilityHint={HINT}
    accessibilityLabel="Close"
    icon={ICON_TYPES.VUZAZAD_CLOSE}
    onPress={onPress}
    testID="SETTINGS_NAVIGATOR_CLOSE_BUTTON"
  />
)

/**
 * Takes its route parameters as props and renders nothing while the address is missing, which
 * covers the moment before the effect has navigated away.
 */
const WebPage = ({ HEADERS, URI: uri }: ParamsOf<'web-view'>) => {
  // Depends on `uri` alone, so rendering again with the same address doesn't navigate again.
  useEffect(() => {
    // A signed `uri` isn't kept in the browser's address, so it is missing after a reload. The app
    // then returns to the settings. Deferred, because the navigator has to be mounted first.
    if (!uri) queueMicrotask(() => NavigationService.navigate(SCREENS.SETTINGS.KEY))
  }, [uri])
  return uri ? <WebViewScreen headers={HEADERS} uri={uri} /> : null
}

/**
 * The keys are the route names, and `ScreenIn` ties them to the routes of the settings navigator.
 * `settings` must stay first: the screens are registered in this order, and a stack without an
 * explicit initial route starts with its first screen.
 */
const screens = withRouteParams<ScreenIn<typeof NAVIGATORS.SETTINGS>>({
  settings: SettingsScreen,
  'about-qor-vuzazad': AboutQORVuzazadScreen,
  'push-notifications': PushNotificationsScreen,
  'league-push-notifications': withLeagues(LeaguePushNotificationsScreen),
  'web-view': WebPage,
  'impersonate-user': ImpersonateUserScreen,
  'feature-flags': FeatureFlagsScreen,
  abTests: ABTestsScreen,
})

/**
 * Typed as plain strings so that `includes` accepts the names from `Object.entries`, which are
 * typed as `string`.
 */
const FOR_DEVELOPERS: readonly string[] = [SCREENS.FEATURE_FLAGS.KEY, SCREENS.AB_TESTS.KEY]

interface Props {
  readonly navigation: { readonly goBack: () => void }
}

/** The settings. Each of their screens has a button that closes all of them. */
export const SettingsStackNavigator = ({ navigation }: Props) => {
  const { top } = useSafeAreaInsets()
  useLanguage()
  // In a store build the listed screens aren't registered at all, so navigating to their names
  // there finds no screen. Hiding the rows that lead to them would not be enough for that.
  const isForStore = appEnv() === AppEnvironments.Store
  return (
    <Stack.Navigator
      screenOptions={({ route }) => ({
        ...stackHeader(top),
        // The default for the stack. The settings screen replaces it with an empty view, because
        // it is the first screen and has nothing before it within the stack.
        headerLeft: () => <BackButton />,
        // This `navigation` belongs to the navigator around the stack, so going back with it
        // leaves the settings as a whole. For example, from settings → push notifications → a
        // league, one press closes all three.
        headerRight: () => <CloseButton onPress={() => navigation.goBack()} />,
        title: titleOfRoute(route),
      })}
    >
      {Object.entries(screens).map(([name, component]) =>
        isForStore && FOR_DEVELOPERS.includes(name) ? null : (
          <Stack.Screen
            component={component}
            key={name}
            name={name}
            options={name === SCREENS.SETTINGS.KEY ? { headerLeft: () => <View /> } : {}}
          />
        ),
      )}
    </Stack.Navigator>
  )
}
