import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { withRouteParams } from '@/navigation/withRouteParams'
import { ProposeTradeConfirmScreen } from './ProposeTradeConfirmScreen'
import { ProposeTradeDropScreen } from './ProposeTradeDropScreen'
import { ProposeTradeOfferScreen } from './ProposeTradeOfferScreen'
import { ProposeTradeReceiveScreen } from './ProposeTradeReceiveScreen'
import { proposalOf } from './proposalOf'

const anew = { anew: true }

/** Proposes a trade step by step: whom to get, whom to give, whom to drop for it. */
export const ProposeTradeStackNavigator = createFlowStack(NAVIGATORS.PROPOSE_TRADE, {
  [SCREENS.PROPOSE_TRADE.KEY]: withRouteParams(ProposeTradeReceiveScreen, proposalOf, anew),
  [SCREENS.PROPOSE_TRADE_SEND.KEY]: withRouteParams(ProposeTradeOfferScreen, proposalOf, anew),
  [SCREENS.PROPOSE_TRADE_DROP.KEY]: withRouteParams(ProposeTradeDropScreen, proposalOf, anew),
  [SCREENS.PROPOSE_TRADE_CONFIRM.KEY]: withRouteParams(ProposeTradeConfirmScreen, proposalOf, anew),
})
