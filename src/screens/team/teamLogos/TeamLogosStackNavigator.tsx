import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HeaderButton } from '@/components/header/HeaderButton'
import { stackHeader } from '@/components/header/stackHeader'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { useLanguage } from '@/i18n/useLanguage'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { textParams } from '@/navigation/textParams'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { withRouteParams } from '@/navigation/withRouteParams'
import { TeamLogosCategoryScreen } from './TeamLogosCategoryScreen'
import { TeamLogosScreen } from './TeamLogosScreen'

const Stack = createStackNavigatorWithErrorBoundary()

const HINT = 'Navigate to the previous screen'

const BackButton = () => (
  <HeaderButton
    accessibilityHint={HINT}
    accessibilityLabel="Go back"
    icon={ICON_TYPES.CHEVRON_LEFT}
    onPress={() => NavigationService.goBack()}
  />
)

const CloseButton = () => (
  <HeaderButton
    accessibilityHint={HINT}
    accessibilityLabel="Close"
    icon={ICON_TYPES.VUZAZAD_CLOSE}
    onPress={() => NavigationService.goBack(NAVIGATORS.TEAM_LOGOS)}
  />
)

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
