import type { ComponentType } from 'react'
import { createFlowStack } from '@/components/stack/createFlowStack'
import { useShown } from '@/loading/useShown'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { whileTrading } from '../whileTrading'
import { ProposeTradeConfirmScreen } from './ProposeTradeConfirmScreen'
import { ProposeTradeDropScreen } from './ProposeTradeDropScreen'
import { ProposeTradeOfferScreen } from './ProposeTradeOfferScreen'
import { ProposeTradeReceiveScreen } from './ProposeTradeReceiveScreen'

const close = () => NavigationService.goBack(NAVIGATORS.PROPOSE_TRADE)

/** Wraps a step. If its address names no team to trade with, the proposal closes. */
const withPartner = <Props extends ParamsOf<'propose-trade'>>(Step: ComponentType<Props>) => {
  const TradingStep = whileTrading(Step)
  return (props: Props) => {
    const hasPartner = props.tradeeTeamId !== ''
    // Deferred, because navigators mounted at the same time can't navigate yet.
    useShown(!hasPartner, () => queueMicrotask(close))
    return hasPartner ? <TradingStep {...props} /> : null
  }
}

/** Proposes a trade to a team: players to get, players to offer, players to drop, and a summary. */
export const ProposeTradeStackNavigator = createFlowStack(NAVIGATORS.PROPOSE_TRADE, {
  'propose-trade': withPartner(ProposeTradeReceiveScreen),
  'propose-trade-send': withPartner(ProposeTradeOfferScreen),
  'propose-trade-drop': withPartner(ProposeTradeDropScreen),
  'propose-trade-confirm': withPartner(ProposeTradeConfirmScreen),
})
