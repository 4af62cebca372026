import { useEffect } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { stackHeader } from '@/components/header/stackHeader'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { AppEnvironments, appEnv } from '@/config/buildEnvironment'
import { useLanguage } from '@/i18n/useLanguage'
import { NavigationService } from '@/navigation/NavigationService'
import { SCREENS } from '@/navigation/screens'
import { textParams } from '@/navigation/textParams'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { withRouteParams } from '@/navigation/withRouteParams'
import { textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { WebViewScreen } from '../webView/WebViewScreen'
import { AboutQORVuzazadScreen } from './AboutQORVuzazadScreen'
import { ABTestsScreen } from './developer/ABTestsScreen'
import { FeatureFlagsScreen } from './developer/FeatureFlagsScreen'
import { ImpersonateUserScreen } from './developer/ImpersonateUserScreen'
import { LeaguePushNotificationsScreen } from './notifications/LeaguePushNotificationsScreen'
import { PushNotificationsScreen } from './notifications/PushNotificationsScreen'
import { SettingsScreen } from './SettingsScreen'
import { BackButton, CloseButton } from './settingsHeader'

const Stack = createStackNavigatorWithErrorBoundary()

const Page = ({ uri }: { readonly uri: string }) => {
  useEffect(() => {
    // The address of a signed page isn't kept, so that a reload leads back to the settings.
    if (!uri) NavigationService.navigate(SCREENS.SETTINGS.KEY)
  }, [uri])
  return uri ? <WebViewScreen uri={uri} /> : null
}

const WebPage = withRouteParams(Page, (params) => ({ uri: textOrEmpty(recordAt(params).URI) }))

const AlertsOfTeam = withRouteParams(
  LeaguePushNotificationsScreen,
  textParams('leagueId', 'teamId'),
)

interface Props {
  readonly navigation: { readonly goBack: () => void }
}

/** The settings open over the app; closing them from any of their screens closes them all. */
export const SettingsStackNavigator = ({ navigation }: Props) => {
  const { top } = useSafeAreaInsets()
  useLanguage()
  return (
    <Stack.Navigator
      screenOptions={({ route }) => ({
        ...stackHeader(top),
        headerLeft: () => <BackButton />,
        headerRight: () => <CloseButton onPress={() => navigation.goBack()} />,
        title: titleOfRoute(route),
      })}
    >
      <Stack.Screen
        component={SettingsScreen}
        name={SCREENS.SETTINGS.KEY}
        options={{ headerLeft: () => <View /> }}
      />
      <Stack.Screen component={AboutQORVuzazadScreen} name={SCREENS.ABOUT_QOR_VUZAZAD.KEY} />
      <Stack.Screen component={PushNotificationsScreen} name={SCREENS.PUSH_NOTIFICATIONS.KEY} />
      <Stack.Screen component={AlertsOfTeam} name={SCREENS.LEAGUE_PUSH_NOTIFICATIONS.KEY} />
      <Stack.Screen component={WebPage} name={SCREENS.WEB_VIEW.KEY} />
      <Stack.Screen component={ImpersonateUserScreen} name={SCREENS.IMPERSONATE_USER.KEY} />
      {appEnv() === AppEnvironments.Store ? null : (
        <>
          <Stack.Screen component={FeatureFlagsScreen} name={SCREENS.FEATURE_FLAGS.KEY} />
          <Stack.Screen component={ABTestsScreen} name={SCREENS.AB_TESTS.KEY} />
        </>
      )}
    </Stack.Navigator>
  )
}
