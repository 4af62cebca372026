import { BackButton } from '@/components/header/flowButtons'
import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS } from '@/navigation/screens'
import { valueAt } from '@/util/shapeRecord'
import { AddPlayerScreen } from './AddPlayerScreen'
import { AddPlayerWaiverBidScreen } from './AddPlayerWaiverBidScreen'

/** Takes a player onto the user's team: what is offered for him, and who goes for him. */
export const AddPlayerStackNavigator = createFlowStack(
  NAVIGATORS.ADD_PLAYER,
  { 'add-player': AddPlayerScreen, 'add-player-waiver-bid': AddPlayerWaiverBidScreen },
  {
    // Only whoever has made an offer comes from another screen of the flow.
    'add-player': ({ route }) =>
      valueAt(route.params, 'waiverBid') ? { headerLeft: BackButton } : {},
    'add-player-waiver-bid': () => ({ headerLeft: () => null }),
  },
)
