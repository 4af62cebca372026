import type { OfTeam } from '@/api/vuzazad/services/endpoint'
import { playerActions } from '@/store/actionTypes/player'
import { tradeActions } from '@/store/actionTypes/trade'
import { type ErrorMessages, withErrors, withoutErrors } from '@/store/errors'
import { pendingOnForeground, sliceReducer } from '@/store/sliceReducer'
import type { OperationOf } from '@/util/actionTypes'
import { valueAt } from '@/util/shapeRecord'
import {
  reduceAcceptedProposedTrades,
  reduceAcceptedTrades,
  reduceProposedTrades,
  reduceSuggestedTrades,
  type TradesByLeague,
} from './tradeReplies'

export interface TradeState {
  readonly status: string
  readonly errors?: ErrorMessages | null
  readonly leagues?: TradesByLeague
}

export const getInitialTradeState = (): TradeState => ({ status: tradeActions.START })

type Reduce = typeof reduceAcceptedTrades

const takeTrades = (reduce: Reduce, state: TradeState, reply: unknown): TradeState => ({
  ...withoutErrors(state),
  leagues: reduce(state.leagues, reply),
})

type Operation = Exclude<OperationOf<typeof tradeActions>, 'GET_TRADE_COACH'>

/** An operation whose reply lists trades; `reduce` knows which of the league's lists they are. */
const tradeOperation = (operation: Operation, reduce: Reduce) => ({
  [tradeActions[`${operation}_PENDING`]]: withoutErrors<TradeState>,
  [tradeActions[`${operation}_SUCCESS`]]: (
    state: TradeState,
    { response }: { readonly response?: unknown } = {},
  ) => (response ? takeTrades(reduce, state, response) : null),
  [tradeActions[`${operation}_FAILURE`]]: withErrors<TradeState>,
})

interface CoachPayload {
  readonly params: OfTeam
  readonly response?: unknown
}

const takeSuggestions = (
  state: TradeState,
  { params: { leagueId, teamId }, response }: CoachPayload,
): TradeState | null => {
  if (!response) return null
  const league = { ...state.leagues?.[leagueId], ...reduceSuggestedTrades(response, teamId) }
  return { ...state, leagues: { ...state.leagues, [leagueId]: league } }
}

export const tradeReducer = sliceReducer<TradeState>({
  initial: getInitialTradeState,
  on: {
    ...tradeOperation('ACCEPT_TRADE', reduceAcceptedProposedTrades),
    ...tradeOperation('APPROVE_TRADE', reduceAcceptedTrades),
    ...tradeOperation('CANCEL_TRADE', reduceProposedTrades),
    ...tradeOperation('GET_ACCEPTED_TRADES', reduceAcceptedTrades),
    ...tradeOperation('GET_PROPOSED_TRADES', reduceProposedTrades),
    ...tradeOperation('REJECT_TRADE', reduceAcceptedProposedTrades),
    ...tradeOperation('VETO_TRADE', reduceAcceptedTrades),
    ...tradeOperation('VOTE_AGAINST_TRADE', reduceAcceptedTrades),
    [playerActions.PROPOSE_TRADE_SUCCESS]: (state, reply: unknown) =>
      valueAt(reply, 'games') ? takeTrades(reduceProposedTrades, state, reply) : null,
    [tradeActions.GET_TRADE_COACH_SUCCESS]: takeSuggestions,
    [tradeActions.PURGE_ALL]: getInitialTradeState,
  },
  statuses: [tradeActions.GET_TRADE_COACH_PENDING, tradeActions.GET_TRADE_COACH_FAILURE],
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
