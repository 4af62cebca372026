import { BackButton } from '@/components/header/flowButtons'
import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS } from '@/navigation/screens'
import { valueAt } from '@/util/shapeRecord'
import { AddPlayerScreen } from './AddPlayerScreen'
import { AddPlayerWaiverBidScreen } from './AddPlayerWaiverBidScreen'

/** Adds or claims a player. A claim starts with an offer if the league has a waiver budget. */
export const AddPlayerStackNavigator = createFlowStack(
  NAVIGATORS.ADD_PLAYER,
  { 'add-player': AddPlayerScreen, 'add-player-waiver-bid': AddPlayerWaiverBidScreen },
  {
    // Without an offer this is the first screen, so it has no back button.
    'add-player': ({ route }) =>
      valueAt(route.params, 'waiverBid') ? { headerLeft: BackButton } : {},
    'add-player-waiver-bid': () => ({ headerLeft: () => null }),
  },
)
