import type { Route } from '@react-navigation/native'
import type { StackNavigationOptions } from '@react-navigation/stack'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLanguage } from '@/i18n/useLanguage'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import type { RouteScreen } from '@/navigation/withRouteParams'
import { BackButton, closeButtonOf } from '../header/flowButtons'
import { stackHeader } from '../header/stackHeader'
import { createStackNavigatorWithErrorBoundary } from './createStackNavigatorWithErrorBoundary'

type ByRoute<Value> = Readonly<Record<string, Value>>
type Options = (of: { readonly route: Route<string> }) => StackNavigationOptions

/**
 * A flow over the app, from its screens by route name, the first one first. From each of the others
 * a button leads back, and from all of them one out of the flow; `options` adds what is a screen's own.
 */
export const createFlowStack = (
  flow: string,
  screens: ByRoute<RouteScreen>,
  options: ByRoute<Options> = {},
) => {
  const Stack = createStackNavigatorWithErrorBoundary()
  const CloseButton = closeButtonOf(flow)
  const [first] = Object.keys(screens)

  return function FlowStack() {
    const { top } = useSafeAreaInsets()
    useLanguage()
    return (
      <Stack.Navigator
        screenOptions={({ route }) => ({
          ...stackHeader(top),
          headerLeft: route.name === first ? () => null : BackButton,
          headerRight: CloseButton,
          title: titleOfRoute(route),
        })}
      >
        {Object.entries(screens).map(([name, component]) => (
          <Stack.Screen
            component={component}
            key={name}
            name={name}
            options={options[name] ?? {}}
          />
        ))}
      </Stack.Navigator>
    )
  }
}
