/*
 * Shapes the selected league's suggested trades and their statistics into what the trade machine
 * shows, adding to each trade the position of the other team's player.
 */
import { getPlayerByQorGlobalEntityId } from '@/domain/player/selectors'
import { getSelectedId, type SelectedId } from '@/domain/selected/selectors'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'

const shapeView = (
  id: SelectedId,
  playerState: RootState['playerState'],
  tradeState: RootState['tradeState'],
) => {
  // Before anything has loaded for the league, the view has no trades and both counts are 0.
  const { suggestedTrades = {}, suggestedTradesStats } = tradeState.leagues?.[id.leagueId] ?? {}
  return {
    /** Number of trades suggested to all users. */
    gameTradesRecommended: suggestedTradesStats?.gameRecommendedTrades ?? 0,
    id,
    trades: Object.values(suggestedTrades).map((trade) => ({
      position: getPlayerByQorGlobalEntityId({
        playerState,
        qorGlobalEntityId: trade.theirPlayerId,
      })?.position,
      trade,
    })),
    tradesEvaluated: suggestedTradesStats?.numEvaluatedTrades ?? 0,
  }
}

export type TradeMachineView = ReturnType<typeof shapeView>

export const createTradeMachineView = () => {
  // Made once per call and not per state, so that one screen's updates go through the same kept
  // view.
  const update = keptView(shapeView)
  return (state: RootState) => update(getSelectedId(state), state.playerState, state.tradeState)
}
