import { BackButton } from '@/components/header/flowButtons'
import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { withRouteParams } from '@/navigation/withRouteParams'
import { whileTrading } from '../whileTrading'
import { TradeDropScreen } from './TradeDropScreen'
import { TradeProposeScreen } from './TradeProposeScreen'
import { TradeReviewScreen } from './TradeReviewScreen'
import { TradeScreen } from './TradeScreen'
import { exchangeOf, partnerOf, tradeOf } from './tradeRoutes'

const anew = { anew: true }

/** Builds a trade with all rosters of the league in view: with whom, for whom, and who goes. */
export const TradeStackNavigator = createFlowStack(
  NAVIGATORS.TRADE,
  {
    [SCREENS.TRADE.KEY]: withRouteParams(whileTrading(TradeScreen), () => ({})),
    [SCREENS.TRADE_PROPOSE.KEY]: withRouteParams(whileTrading(TradeProposeScreen), partnerOf, anew),
    [SCREENS.TRADE_DROP.KEY]: withRouteParams(whileTrading(TradeDropScreen), exchangeOf, anew),
    [SCREENS.TRADE_REVIEW.KEY]: withRouteParams(whileTrading(TradeReviewScreen), tradeOf, anew),
  },
  { [SCREENS.TRADE.KEY]: () => ({ headerLeft: BackButton }) },
)
