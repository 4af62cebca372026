import { createFlowStack } from '@/components/stack/createFlowStack'
import { NAVIGATORS, SCREENS } from '@/navigation/screens'
import { withRouteParams } from '@/navigation/withRouteParams'
import { decimal, textOrEmpty } from '@/util/conversions'
import { recordAt } from '@/util/shapeRecord'
import { AcceptTradeWithDropScreen } from './AcceptTradeWithDropScreen'

const acceptanceOf = (params: unknown) => {
  const { dropCount, tradeId } = recordAt(params)
  return { dropCount: decimal(dropCount) ?? 0, tradeId: textOrEmpty(tradeId) }
}

/** Accepts a trade for which the team has no room: somebody has to go first. */
export const AcceptTradeStackNavigator = createFlowStack(NAVIGATORS.ACCEPT_TRADE, {
  [SCREENS.ACCEPT_TRADE_WITH_DROP.KEY]: withRouteParams(AcceptTradeWithDropScreen, acceptanceOf, {
    anew: true,
  }),
})
