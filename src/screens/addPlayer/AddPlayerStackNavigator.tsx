import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { HeaderButton } from '@/components/header/HeaderButton'
import { stackHeader } from '@/components/header/stackHeader'
import { ICON_TYPES } from '@/components/icons/iconTypes'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { useLanguage } from '@/i18n/useLanguage'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { withRouteParams } from '@/navigation/withRouteParams'
import { AddPlayerScreen } from './AddPlayerScreen'
import { AddPlayerWaiverBidScreen } from './AddPlayerWaiverBidScreen'
import { additionOf } from './additionOf'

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
    onPress={() => NavigationService.goBack(NAVIGATORS.ADD_PLAYER)}
  />
)

const Addition = withRouteParams(AddPlayerScreen, additionOf, { anew: true })
const Offer = withRouteParams(AddPlayerWaiverBidScreen, additionOf, { anew: true })

/** Takes a player onto the user's team: what is offered for him, and who goes for him. */
export const AddPlayerStackNavigator = () => {
  const { top } = useSafeAreaInsets()
  useLanguage()
  return (
    <Stack.Navigator
      screenOptions={({ route }) => ({
        ...stackHeader(top),
        headerLeft: () => null,
        headerRight: CloseButton,
        title: titleOfRoute(route),
      })}
    >
      <Stack.Screen
        component={Addition}
        name={SCREENS.ADD_PLAYER.KEY}
        options={({ route }) => ({
          // Only whoever has made an offer comes from another screen of the flow.
          ...(additionOf(route.params).waiverBid && { headerLeft: BackButton }),
        })}
      />
      <Stack.Screen component={Offer} name={SCREENS.ADD_PLAYER_WAIVER_BID.KEY} />
    </Stack.Navigator>
  )
}
