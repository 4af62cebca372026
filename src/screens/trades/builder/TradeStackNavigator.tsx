import { BackButton } from '@/components/header/flowButtons'
import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { withRouteParams } from '@/navigation/withRouteParams'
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
    [SCREENS.TRADE.KEY]: withRouteParams(TradeScreen, () => ({})),
    [SCREENS.TRADE_PROPOSE.KEY]: withRouteParams(TradeProposeScreen, partnerOf, anew),
    [SCREENS.TRADE_DROP.KEY]: withRouteParams(TradeDropScreen, exchangeOf, anew),
    [SCREENS.TRADE_REVIEW.KEY]: withRouteParams(TradeReviewScreen, tradeOf, anew),
  },
  { [SCREENS.TRADE.KEY]: () => ({ headerLeft: BackButton }) },
)
