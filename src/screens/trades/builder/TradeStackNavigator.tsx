import { BackButton } from '@/components/header/flowButtons'
import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS } from '@/navigation/screens'
import { whileTrading } from '../whileTrading'
import { TradeDropScreen } from './TradeDropScreen'
import { TradeProposeScreen } from './TradeProposeScreen'
import { TradeReviewScreen } from './TradeReviewScreen'
import { TradeScreen } from './TradeScreen'

/** The trade builder: choose a team, the players, the drops, and send the proposal. */
export const TradeStackNavigator = createFlowStack(
  NAVIGATORS.TRADE,
  {
    trade: whileTrading(TradeScreen),
    'trade-propose': whileTrading(TradeProposeScreen),
    'trade-drop': whileTrading(TradeDropScreen),
    'trade-review': whileTrading(TradeReviewScreen),
  },
  { trade: () => ({ headerLeft: BackButton }) },
)
