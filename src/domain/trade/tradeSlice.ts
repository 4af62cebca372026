/*
 * Holds the trades of each league, together with the status and errors of the requests for them.
 * Most operations are built by `listing`, which clears old errors and hands the reply to a reducer
 * from `tradeReplies`; that reducer decides which lists are replaced. Suggestions go through
 * `takeSuggestions` instead, because they belong to the one league and team named in the request.
 */
import type { OfTeam } from '@/api/vuzazad/services/endpoint'
import { playerActions } from '@/store/actionTypes/player'
import { tradeActions } from '@/store/actionTypes/trade'
import { type ErrorMessages, withErrors, withoutErrors } from '@/store/errors'
import { needing, operations, sliceReducer } from '@/store/sliceReducer'
import { keepUnchanged } from '@/util/deepMerge'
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

/**
 * `leagues` is undefined until the first reply; the reducers then start from an empty record.
 */
const takeTrades =
  (reduce: Reduce) =>
  (state: TradeState, reply: unknown): TradeState => ({
    ...withoutErrors(state),
    leagues: reduce(state.leagues, reply),
  })

/** An operation whose reply has trades. `reduce` puts them into the right lists. */
const listing = (reduce: Reduce) => ({
  needs: ['response'],
  pending: withoutErrors<TradeState>,
  success: (state: TradeState, { response }: { readonly response: unknown }) =>
    takeTrades(reduce)(state, response),
  failure: withErrors<TradeState>,
})

const takeSuggestions = (
  state: TradeState,
  { params, response }: { readonly params: OfTeam; readonly response: unknown },
): TradeState => {
  const { leagueId, teamId } = params
  // The new part has only suggestions and their statistics, so the league's accepted and proposed
  // trades stay.
  const league = { ...state.leagues?.[leagueId], ...reduceSuggestedTrades(response, teamId) }
  return keepUnchanged(state, { ...state, leagues: { ...state.leagues, [leagueId]: league } })
}

/**
 * The reducer given to an operation must fit the trades in its reply: only
 * `reduceAcceptedProposedTrades` sorts them by status. A proposal's payload has `games` at its top
 * level, so `takeTrades` gets the whole payload, not a `response` in it.
 */
export const tradeReducer = sliceReducer<TradeState>({
  initial: getInitialTradeState,
  operations: operations(tradeActions, {
    ACCEPT_TRADE: listing(reduceAcceptedProposedTrades),
    APPROVE_TRADE: listing(reduceAcceptedTrades),
    CANCEL_TRADE: listing(reduceProposedTrades),
    GET_ACCEPTED_TRADES: listing(reduceAcceptedTrades),
    GET_PROPOSED_TRADES: listing(reduceProposedTrades),
    GET_TRADE_COACH: { needs: ['response'], success: takeSuggestions, onReturn: null },
    REJECT_TRADE: listing(reduceAcceptedProposedTrades),
    VETO_TRADE: listing(reduceAcceptedTrades),
    VOTE_AGAINST_TRADE: listing(reduceAcceptedTrades),
  }),
  on: {
    [playerActions.PROPOSE_TRADE_SUCCESS]: needing(['games'], takeTrades(reduceProposedTrades)),
    [tradeActions.PURGE_ALL]: getInitialTradeState,
  },
})
