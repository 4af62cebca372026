/*
 * Sets up the stack navigator that lays the carousel of player profiles over the previous screen.
 * One map from route names to components is the source of its screens: each entry becomes a
 * `Stack.Screen`, and the carousel is paired there with `profileRouteOf`, which shapes its route.
 */
import { DefaultTheme, ThemeProvider } from '@react-navigation/native'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { COLORS } from '@/components/theme/colors'
import { rgba } from '@/components/theme/rgba'
import type { NAVIGATORS, ScreenIn } from '@/navigation/screens'
import { shapedBy, withRouteParams } from '@/navigation/withRouteParams'
import { PlayerProfileCarouselScreen } from './PlayerProfileCarouselScreen'
import { profileRouteOf } from './profileRoute'

const Stack = createStackNavigatorWithErrorBoundary()

const screens = withRouteParams<ScreenIn<typeof NAVIGATORS.PLAYER_PROFILE_CAROUSEL>>({
  'player-card-carousel': shapedBy(profileRouteOf, PlayerProfileCarouselScreen),
})

// Transparent, so that the previous screen stays visible behind the profiles.
const theme = {
  ...DefaultTheme,
  colors: { ...DefaultTheme.colors, background: COLORS.TRANSPARENT },
}
/**
 * Black at 72 percent opacity dims what lies behind the cards without hiding it. The object stands
 * outside the component, so each render passes the same one.
 */
const screenOptions = {
  cardStyle: { backgroundColor: rgba(COLORS.BLACK, 0.72), flex: 1 },
  headerShown: false,
}

export const PlayerProfileCarouselStackNavigator = () => (
  <ThemeProvider value={theme}>
    <Stack.Navigator screenOptions={screenOptions}>
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen component={component} key={name} name={name} />
      ))}
    </Stack.Navigator>
  </ThemeProvider>
)
