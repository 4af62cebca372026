/*
 * Gives the draft settings a stack navigator of their own, with a title and a close button in the
 * header. The screens come from a map of names to components, and the navigator creates a
 * Stack.Screen from each entry. The header gets the top inset of the device.
 */
import type { ParamListBase } from '@react-navigation/native'
import { createStackNavigator } from '@react-navigation/stack'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { closeButtonOf } from '@/components/header/flowButtons'
import { stackHeader } from '@/components/header/stackHeader'
import { inView } from '@/components/stack/inView'
import { useLanguage } from '@/i18n/useLanguage'
import { NAVIGATORS, type ScreenIn } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { withRouteParams } from '@/navigation/withRouteParams'
import { DraftSettingsScreen } from './DraftSettingsScreen'

const Stack = createStackNavigator<ParamListBase>()
/**
 * Made once outside the component, since a new component type in each render would make React
 * mount the button again.
 */
const CloseButton = closeButtonOf(NAVIGATORS.DRAFT_SETTINGS)
const screens = withRouteParams<ScreenIn<typeof NAVIGATORS.DRAFT_SETTINGS>>({
  'draft-settings': DraftSettingsScreen,
})

/** Has no `ErrorBoundary`, because loads that fail elsewhere don't concern the draft. */
export const DraftSettingsStackNavigator = () => {
  const { top } = useSafeAreaInsets()
  useLanguage()
  return (
    <Stack.Navigator
      screenLayout={inView}
      screenOptions={({ route }) => ({
        ...stackHeader(top),
        cardStyle: { flex: 1 },
        // Removes the back button that a stack can show by default and leaves closing to the
        // button on the right.
        headerLeft: () => null,
        headerRight: CloseButton,
        title: titleOfRoute(route),
      })}
    >
      {Object.entries(screens).map(([name, component]) => (
        <Stack.Screen component={component} key={name} name={name} />
      ))}
    </Stack.Navigator>
  )
}
