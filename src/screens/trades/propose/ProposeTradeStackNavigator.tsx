import type { ComponentType } from 'react'
import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { withRouteParams } from '@/navigation/withRouteParams'
import { whileTrading } from '../whileTrading'
import { ProposeTradeConfirmScreen } from './ProposeTradeConfirmScreen'
import { ProposeTradeDropScreen } from './ProposeTradeDropScreen'
import { ProposeTradeOfferScreen } from './ProposeTradeOfferScreen'
import { ProposeTradeReceiveScreen } from './ProposeTradeReceiveScreen'
import { type Proposal, proposalOf } from './proposalOf'

const step = (Screen: ComponentType<Proposal>) =>
  withRouteParams(whileTrading(Screen), proposalOf, { anew: true })

/** Proposes a trade step by step: whom to get, whom to give, whom to drop for it. */
export const ProposeTradeStackNavigator = createFlowStack(NAVIGATORS.PROPOSE_TRADE, {
  [SCREENS.PROPOSE_TRADE.KEY]: step(ProposeTradeReceiveScreen),
  [SCREENS.PROPOSE_TRADE_SEND.KEY]: step(ProposeTradeOfferScreen),
  [SCREENS.PROPOSE_TRADE_DROP.KEY]: step(ProposeTradeDropScreen),
  [SCREENS.PROPOSE_TRADE_CONFIRM.KEY]: step(ProposeTradeConfirmScreen),
})
