/*
 * Builds a stack navigator for a tab from a map of screens, with the draft room's header on each
 * screen. The navigator and its routes are made once, when the factory runs; the returned
 * component reads the safe area and renders them. The first screen has the button for leaving the
 * room, the others one for going back.
 */
import type { StackNavigationOptions } from '@react-navigation/stack'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BackButton } from '@/components/header/flowButtons'
import {
  ABOVE_STATUS_LINE,
  DRAFT_HEADER_HEIGHT,
  GESTURE_RESPONSE_DISTANCE_HORIZONTAL,
} from '@/components/header/navigationStyles'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { inView } from '@/components/stack/inView'
import { useLanguage } from '@/i18n/useLanguage'
import type { Navigator } from '@/navigation/navigators'
import type { ScreenIn } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { type RouteScreen, type ScreensOf, withRouteParams } from '@/navigation/withRouteParams'
import { DraftHeader } from '../header/DraftHeader'
import { DraftHeaderLeft } from '../header/DraftHeaderLeft'
import { DraftHeaderRight } from '../header/DraftHeaderRight'
import { DraftNavBar } from '../header/DraftNavBar'

/** The header of the draft room's tabs, with the clock and the state of the draft. */
const draftHeader = (top: number): StackNavigationOptions => ({
  gestureDirection: 'horizontal',
  gestureResponseDistance: GESTURE_RESPONSE_DISTANCE_HORIZONTAL,
  headerBackground: () => <DraftNavBar />,
  headerStyle: { height: DRAFT_HEADER_HEIGHT + top },
  headerTitle: () => <DraftHeader />,
  headerTitleAlign: 'center',
})

const Back = () => (
  <View style={ABOVE_STATUS_LINE}>
    <BackButton />
  </View>
)

/** Creates a tab of the draft room. The first of the `screens` opens first. */
export const createDraftTabStack = <Name extends Navigator>(screens: ScreensOf<ScreenIn<Name>>) => {
  // Made outside the component: a navigator created during render would be a new component type
  // each time, so React would remount its screens and lose their state.
  const Stack = createStackNavigatorWithErrorBoundary()
  const routes = Object.entries<RouteScreen>(withRouteParams(screens))
  // `Object.keys` keeps the order in which names were added, except that integer-like names come
  // first, so the order of `screens` decides which one gets the leave button.
  const [first] = Object.keys(screens)

  return function DraftTabStack() {
    // The header grows by this inset: with 44 at the top, it is `DRAFT_HEADER_HEIGHT` + 44 high.
    const { top } = useSafeAreaInsets()
    useLanguage()
    return (
      // Unlike the default layout, `inView` has no error boundary. One around the whole draft room
      // is enough.
      <Stack.Navigator screenLayout={inView} screenOptions={draftHeader(top)}>
        {routes.map(([name, component]) => (
          <Stack.Screen
            component={component}
            key={name}
            name={name}
            options={({ route }) => ({
              headerLeft: () => (name === first ? <DraftHeaderLeft /> : <Back />),
              headerRight: () => (name === first ? <DraftHeaderRight /> : null),
              title: titleOfRoute(route),
            })}
          />
        ))}
      </Stack.Navigator>
    )
  }
}
