/*
 * Builds a navigator component for one flow from a map of its screens. What doesn't depend on
 * rendering is prepared once per call; the component itself adds only what can change while it is
 * shown, such as the top inset for the header. Titles and buttons are shared by all screens,
 * unless a screen's own options replace them.
 */
import type { Route } from '@react-navigation/native'
import type { StackNavigationOptions } from '@react-navigation/stack'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useLanguage } from '@/i18n/useLanguage'
import type { Navigator } from '@/navigation/navigators'
import type { ScreenIn } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { type RouteScreen, type ScreensOf, withRouteParams } from '@/navigation/withRouteParams'
import { BackButton, closeButtonOf } from '../header/flowButtons'
import { stackHeader } from '../header/stackHeader'
import { createStackNavigatorWithErrorBoundary } from './createStackNavigatorWithErrorBoundary'

type Options = (of: { readonly route: Route<string> }) => StackNavigationOptions

/**
 * A flow of screens over the app. By default, it starts with the first one in `screens`, each has a
 * button that closes the flow, and all but the first have a back button.
 */
export const createFlowStack = <Flow extends Navigator>(
  flow: Flow,
  screens: ScreensOf<ScreenIn<Flow>>,
  options: { readonly [Name in ScreenIn<Flow>]?: Options } = {},
) => {
  // Must stay outside `FlowStack`: a navigator created while rendering would be a new component
  // type each time, and React would remount its screens and lose their state.
  const Stack = createStackNavigatorWithErrorBoundary()
  const CloseButton = closeButtonOf(flow)
  const routes = Object.entries<RouteScreen>(withRouteParams(screens))
  // Typed by plain string, because `Object.entries` below loses the exact names. An entry here
  // wins over `screenOptions`.
  const own: Readonly<Record<string, Options | undefined>> = options
  // Goes by the position in `screens`, so reordering them also changes which screen has no back
  // button.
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
        {routes.map(([name, component]) => (
          <Stack.Screen component={component} key={name} name={name} options={own[name] ?? {}} />
        ))}
      </Stack.Navigator>
    )
  }
}
