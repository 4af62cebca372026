import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS } from '@/navigation/screens'
import { whileTrading } from '../whileTrading'
import { ProposeTradeConfirmScreen } from './ProposeTradeConfirmScreen'
import { ProposeTradeDropScreen } from './ProposeTradeDropScreen'
import { ProposeTradeOfferScreen } from './ProposeTradeOfferScreen'
import { ProposeTradeReceiveScreen } from './ProposeTradeReceiveScreen'

/** Proposes a trade to a team: players to get, players to offer, players to drop, and a summary. */
export const ProposeTradeStackNavigator = createFlowStack(NAVIGATORS.PROPOSE_TRADE, {
  'propose-trade': whileTrading(ProposeTradeReceiveScreen),
  'propose-trade-send': whileTrading(ProposeTradeOfferScreen),
  'propose-trade-drop': whileTrading(ProposeTradeDropScreen),
  'propose-trade-confirm': whileTrading(ProposeTradeConfirmScreen),
})
