import type { Route } from '@react-navigation/native'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HeaderButton } from '@/components/header/HeaderButton'
import { stackHeader } from '@/components/header/stackHeader'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { SiteMessage } from '@/components/siteMessage/SiteMessage'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { useLanguage } from '@/i18n/useLanguage'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { HomeScreen } from '@/screens/home/HomeScreen'
import { recordAt } from '@/util/shapeRecord'
import { HomeLogo, SettingsButton, SignInButton } from './homeHeader'
import { LaterScreen, WatchLiveCallToAction } from './LaterScreen'

const Stack = createStackNavigatorWithErrorBoundary()

const Home = ({ route }: { readonly route: Route<string> }) => {
  const { griffonSessionId } = recordAt(route.params)
  return (
    <View style={styles.home}>
      <HomeScreen
        WatchCallToAction={WatchLiveCallToAction}
        {...(typeof griffonSessionId === 'string' && { griffonSessionId })}
      />
      <SiteMessage />
    </View>
  )
}

const PAGES = [
  SCREENS.EDIT_LEAGUE_ORDER.KEY,
  SCREENS.LEAGUE_REMINDER_TO_ACTIVATE.KEY,
  SCREENS.TOURNAMENT_INFORMATION.KEY,
  SCREENS.TOURNAMENT_STANDINGS.KEY,
  SCREENS.ARTICLE.KEY,
  SCREENS.WEB_VIEW.KEY,
]

const BackButton = () => (
  <HeaderButton
    accessibilityHint="Navigates to the Previous Screen"
    accessibilityLabel="Go Back"
    icon={ICON_TYPES.CHEVRON_LEFT}
    onPress={() => NavigationService.goBack()}
  />
)

const homeHeader = {
  headerLeft: () => <SettingsButton />,
  headerRight: () => <SignInButton />,
  headerTitle: () => <HomeLogo />,
}

export const MainStackNavigator = () => {
  const { top } = useSafeAreaInsets()
  useLanguage()
  return (
    <Stack.Navigator
      screenOptions={({ route }) => ({
        ...stackHeader(top),
        headerLeft: () => <BackButton />,
        title: titleOfRoute(route),
      })}
    >
      <Stack.Screen component={Home} name={SCREENS.HOME.KEY} options={homeHeader} />
      {PAGES.map((name) => (
        <Stack.Screen component={LaterScreen} key={name} name={name} />
      ))}
      <Stack.Screen
        component={LaterScreen}
        name={NAVIGATORS.APP}
        options={{ headerShown: false }}
      />
    </Stack.Navigator>
  )
}

const styles = StyleSheet.create({ home: { flex: 1 } })
