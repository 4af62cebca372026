import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { BackButton, closeButtonOf } from '@/components/header/flowButtons'
import { stackHeader } from '@/components/header/stackHeader'
import { createStackNavigatorWithErrorBoundary } from '@/components/stack/createStackNavigatorWithErrorBoundary'
import { useLanguage } from '@/i18n/useLanguage'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { titleOfRoute } from '@/navigation/titleOfRoute'
import { withRouteParams } from '@/navigation/withRouteParams'
import { AddPlayerScreen } from './AddPlayerScreen'
import { AddPlayerWaiverBidScreen } from './AddPlayerWaiverBidScreen'
import { additionOf } from './additionOf'

const Stack = createStackNavigatorWithErrorBoundary()

const CloseButton = closeButtonOf(NAVIGATORS.ADD_PLAYER)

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
