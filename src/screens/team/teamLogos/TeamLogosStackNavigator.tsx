import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BackButton, closeButtonOf } from '@/components/header/flowButtons'
import { stackHeader } from '@/components/header/stackHeader'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { useLanguage } from '@/i18n/useLanguage'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { textParams } from '@/navigation/textParams'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { withRouteParams } from '@/navigation/withRouteParams'
import { TeamLogosCategoryScreen } from './TeamLogosCategoryScreen'
import { TeamLogosScreen } from './TeamLogosScreen'

const Stack = createStackNavigatorWithErrorBoundary()

const CloseButton = closeButtonOf(NAVIGATORS.TEAM_LOGOS)

const categoryOf = textParams('categoryName')
const CategoryScreen = withRouteParams(TeamLogosCategoryScreen, categoryOf, { anew: true })

/** The league's own logos, by category, over the screen on which the user edits his team. */
export const TeamLogosStackNavigator = () => {
  const { top } = useSafeAreaInsets()
  useLanguage()
  return (
    <Stack.Navigator screenOptions={{ ...stackHeader(top), headerRight: CloseButton }}>
      <Stack.Screen
        component={TeamLogosScreen}
        name={SCREENS.TEAM_LOGOS.KEY}
        options={({ route }) => ({ headerLeft: () => null, title: titleOfRoute(route) })}
      />
      <Stack.Screen
        component={CategoryScreen}
        name={SCREENS.TEAM_LOGOS_CATEGORY.KEY}
        options={({ route }) => ({
          headerLeft: BackButton,
          title: categoryOf(route.params).categoryName,
        })}
      />
    </Stack.Navigator>
  )
}
