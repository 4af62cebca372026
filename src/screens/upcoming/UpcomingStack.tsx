import type { Route } from '@react-navigation/native'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { useLanguage } from '@/i18n/useLanguage'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { UpcomingScreen } from './UpcomingScreen'
import { UPCOMING_SCREENS } from './upcoming'

const Stack = createStackNavigatorWithErrorBoundary()

/** Stands in for a flow that is still to be built; it waits without a bar of its own. */
export const UpcomingStack = ({ route: flow }: { readonly route: Route<string> }) => {
  useLanguage()
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      {UPCOMING_SCREENS[flow.name]?.map((name) => (
        <Stack.Screen
          component={UpcomingScreen}
          key={name}
          name={name}
          options={({ route }) => ({ title: titleOfRoute(route) })}
        />
      ))}
    </Stack.Navigator>
  )
}
