import { DefaultTheme, ThemeProvider } from '@react-navigation/native'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import { SCREENS } from '@/navigation/screens'
import { withRouteParams } from '@/navigation/withRouteParams'
import { PlayerProfileCarouselScreen } from './PlayerProfileCarouselScreen'
import { profileRouteOf } from './profileRoute'

const Stack = createStackNavigatorWithErrorBoundary()

const Profiles = withRouteParams(PlayerProfileCarouselScreen, profileRouteOf, { anew: true })

// The screen that the user came from shows through: the navigator itself would cover it.
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: COLORS.TRANSPARENT },
}
const screenOptions = {
  cardStyle: { backgroundColor: rgba(COLORS.BLACK, 0.72), flex: 1 },
  headerShown: false,
}

/** Opens over the list in which a player was tapped. */
export const PlayerProfileCarouselStackNavigator = () => (
  <ThemeProvider value={theme}>
    <Stack.Navigator screenOptions={screenOptions}>
      <Stack.Screen component={Profiles} name={SCREENS.PLAYER_PROFILE_CAROUSEL.KEY} />
    </Stack.Navigator>
  </ThemeProvider>
)
