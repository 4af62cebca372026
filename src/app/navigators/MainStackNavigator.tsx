import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { createStackNavigatorWithErrorBoundary } from '@/navigation/createStackNavigatorWithErrorBoundary'
import { onDemand } from '@/navigation/onDemand'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { stackHeader } from '@/navigation/stackHeader'
import { HomeScreen } from '@/screens/home/HomeScreen'
import { HomeLogo, SettingsButton, SignInButton } from './homeHeader'
import { UpcomingScreen } from './upcomingScreen'

const Stack = createStackNavigatorWithErrorBoundary()

const AppBottomTabNavigator = onDemand(() =>
  import('./AppBottomTabNavigator').then((module) => module.AppBottomTabNavigator),
)

const UPCOMING_SCREENS = [
  SCREENS.EDIT_LEAGUE_ORDER.KEY,
  SCREENS.LEAGUE_REMINDER_TO_ACTIVATE.KEY,
  SCREENS.TOURNAMENT_INFORMATION.KEY,
  SCREENS.TOURNAMENT_STANDINGS.KEY,
  SCREENS.ARTICLE.KEY,
  SCREENS.WEB_VIEW.KEY,
]

const homeHeader = {
  headerLeft: () => <SettingsButton />,
  headerRight: () => <SignInButton />,
  headerTitle: () => <HomeLogo />,
  title: SCREENS.HOME.TITLE,
}

const hiddenHeader = { headerShown: false }

export const MainStackNavigator = () => {
  const { top } = useSafeAreaInsets()
  return (
    <Stack.Navigator screenOptions={stackHeader(top)}>
      <Stack.Screen component={HomeScreen} name={SCREENS.HOME.KEY} options={homeHeader} />
      {UPCOMING_SCREENS.map((name) => (
        <Stack.Screen component={UpcomingScreen} key={name} name={name} options={hiddenHeader} />
      ))}
      <Stack.Screen
        component={AppBottomTabNavigator}
        name={NAVIGATORS.APP}
        options={hiddenHeader}
      />
    </Stack.Navigator>
  )
}
