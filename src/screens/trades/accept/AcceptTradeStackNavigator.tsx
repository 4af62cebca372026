import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS } from '@/navigation/screens'
import { whileTrading } from '../whileTrading'
import { AcceptTradeWithDropScreen } from './AcceptTradeWithDropScreen'

/** Accepts a trade for which the team has to drop players. */
export const AcceptTradeStackNavigator = createFlowStack(NAVIGATORS.ACCEPT_TRADE, {
  'accept-trade-with-drop': whileTrading(AcceptTradeWithDropScreen),
})
