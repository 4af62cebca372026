import { BackButton } from '@/components/header/flowButtons'
import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { withRouteParams } from '@/navigation/withRouteParams'
import { AddPlayerScreen } from './AddPlayerScreen'
import { AddPlayerWaiverBidScreen } from './AddPlayerWaiverBidScreen'
import { additionOf } from './additionOf'

/** Takes a player onto the user's team: what is offered for him, and who goes for him. */
export const AddPlayerStackNavigator = createFlowStack(
  NAVIGATORS.ADD_PLAYER,
  {
    [SCREENS.ADD_PLAYER.KEY]: withRouteParams(AddPlayerScreen, additionOf, { anew: true }),
    [SCREENS.ADD_PLAYER_WAIVER_BID.KEY]: withRouteParams(AddPlayerWaiverBidScreen, additionOf, {
      anew: true,
    }),
  },
  {
    // Only whoever has made an offer comes from another screen of the flow.
    [SCREENS.ADD_PLAYER.KEY]: ({ route }) =>
      additionOf(route.params).waiverBid ? { headerLeft: BackButton } : {},
    [SCREENS.ADD_PLAYER_WAIVER_BID.KEY]: () => ({ headerLeft: () => null }),
  },
)
