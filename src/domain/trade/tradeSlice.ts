import { tradeActions } from '@/store/actionTypes/trade'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'

export interface TradeState {
  readonly status: string
}

export const getInitialTradeState = (): TradeState => ({ status: tradeActions.START })

export const tradeReducer = sliceReducer<TradeState>({
  initial: getInitialTradeState,
  on: { [tradeActions.PURGE_ALL]: getInitialTradeState },
  statuses: Object.values(tradeActions),
  foreground: pendingOnForeground(tradeActions, [
    'ACCEPT_TRADE',
    'APPROVE_TRADE',
    'CANCEL_TRADE',
    'GET_ACCEPTED_TRADES',
    'GET_PROPOSED_TRADES',
    'REJECT_TRADE',
    'VETO_TRADE',
    'VOTE_AGAINST_TRADE',
  ]),
})
