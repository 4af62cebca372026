import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { textParams } from '@/navigation/textParams'
import { withRouteParams } from '@/navigation/withRouteParams'
import { whileTrading } from '../whileTrading'
import { AcceptTradeWithDropScreen } from './AcceptTradeWithDropScreen'

const acceptanceOf = textParams('tradeId')

/** Accepts a trade for which the team has no room: somebody has to go first. */
export const AcceptTradeStackNavigator = createFlowStack(NAVIGATORS.ACCEPT_TRADE, {
  [SCREENS.ACCEPT_TRADE_WITH_DROP.KEY]: withRouteParams(
    whileTrading(AcceptTradeWithDropScreen),
    acceptanceOf,
    {
      anew: true,
    },
  ),
})
