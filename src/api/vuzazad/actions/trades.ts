/*
 * Loads a league's trades and changes them. Each change is built by `changing`, which sends the
 * request, checks the reply and then runs an optional follow-up that brings rosters up to date.
 * Accepting and approving only signal `tradesUpdated`, cancelling first loads the team's roster
 * again, and the other changes have no follow-up. The loads of trades check only that the reply
 * has a game.
 */
import { getCurrentSeason } from '@/domain/game/selectors'
import { getCurrentSeasonOrFirstGame } from '@/domain/replies/gamesEnvelope'
import { getSelectedWeek } from '@/domain/selected/selectors'
import { tradeActions } from '@/store/actionTypes/trade'
import { createApiThunk } from '@/store/apiThunk'
import { asyncAction, type Context } from '@/store/asyncAction'
import { tradesUpdated } from '@/store/flowSlice'
import { type OperationOf, operationTypes } from '@/store/operationTypes'
import type { AppThunk } from '@/store/types'
import { valueAt } from '@/util/shapeRecord'
import type { OfTeam, ServiceRequest } from '../services/endpoint'
import { League } from '../services/League'
import { Leagues } from '../services/Leagues'
import { getTeamRoster } from './teamRoster'

// A league's trades. `proposeTrade` is in playerMoves.ts.

export const purgeAll = () => ({ type: tradeActions.PURGE_ALL })

const tradeOperation = (operation: OperationOf<typeof tradeActions>) =>
  operationTypes(tradeActions, operation)

/**
 * Returns the reply unchanged, so this can wrap an awaited request. `name` only serves the error
 * message.
 */
const withGame = (name: string, reply: unknown) => {
  if (getCurrentSeasonOrFirstGame(reply)) return reply
  throw new Error(`${name} game missing`)
}

/**
 * Gets the same params as the change, so a follow-up can use the trade's league and team.
 */
type Follow<Params> = (params: Params) => AppThunk<Promise<unknown>>

/** Changes a trade. The reply has the current trades. */
const changing =
  <Params>(
    name: string,
    endpoint: (request: ServiceRequest<Params>) => Promise<unknown>,
    follow?: Follow<Params>,
  ) =>
  async (params: Params, { dispatch, userToken }: Context) => {
    const reply = await endpoint({ params, userToken })
    const isDone = valueAt(reply, 'results', 'status') === 'success'
    // Both are needed: a reply with the status `success` but without a game also throws, since it
    // would have no trades to store.
    if (!isDone || !getCurrentSeasonOrFirstGame(reply)) {
      throw new Error(`${name} result missing or invalid`)
    }
    // Runs only after a valid reply and is awaited, so the action succeeds after the follow-up has
    // ended. A follow-up shouldn't reject, because the call would then fail although the trade has
    // changed.
    if (follow) await dispatch(follow(params))
    return reply
  }

/** Makes the screens load again, since players may have changed teams. */
const tellRosters: Follow<unknown> = () => async (dispatch) => dispatch(tradesUpdated())

const reloadRoster: Follow<OfTeam> =
  ({ leagueId, teamId }) =>
  async (dispatch, getState) => {
    // Read only now, because the user may have chosen another week during the request.
    const { gameState, selectedState } = getState()
    const season = getCurrentSeason(gameState)
    const week = getSelectedWeek(selectedState)
    // Waits for the roster before `tradesUpdated` goes out, so that screens reacting to the signal
    // find the new lineup. The result isn't checked: the signal also follows a load that resolves
    // to false.
    await dispatch(getTeamRoster({ leagueId, season, teamId, week }, { quietly: true }))
    dispatch(tradesUpdated())
  }

export const acceptTrade = asyncAction({
  types: tradeOperation('ACCEPT_TRADE'),
  call: changing('acceptTrade', League.teamAcceptTrade, tellRosters),
  ofLeague: 'change',
})

/**
 * No follow-up: a rejected trade moves no players, so the rosters stay valid. The same goes for a
 * veto and a vote.
 */
export const rejectTrade = asyncAction({
  types: tradeOperation('REJECT_TRADE'),
  call: changing('rejectTrade', League.teamRejectTrade),
  ofLeague: 'change',
})

/**
 * Needs `leagueId` and `teamId` in its params, because `reloadRoster` uses them to load the team's
 * roster.
 */
export const cancelTrade = asyncAction({
  types: tradeOperation('CANCEL_TRADE'),
  call: changing('cancelTrade', League.teamCancelTrade, reloadRoster),
  ofLeague: 'change',
})

export const approveTrade = asyncAction({
  types: tradeOperation('APPROVE_TRADE'),
  call: changing('approveTrade', League.approveTrade, tellRosters),
  ofLeague: 'change',
})

export const vetoTrade = asyncAction({
  types: tradeOperation('VETO_TRADE'),
  call: changing('vetoTrade', League.vetoTrade),
  ofLeague: 'change',
})

export const voteAgainstTrade = asyncAction({
  types: tradeOperation('VOTE_AGAINST_TRADE'),
  call: changing('voteAgainstTrade', League.teamVoteAgainstTrade),
  ofLeague: 'change',
})

/** Loads the offers that a team has made and received. */
export const getTeamProposedTrades = asyncAction({
  types: tradeOperation('GET_PROPOSED_TRADES'),
  // The request is awaited before `withGame` runs, because that checks a finished reply, not a
  // promise.
  call: async (params: OfTeam, { userToken }) =>
    withGame('getTeamProposedTrades', await League.teamProposedTrades({ params, userToken })),
  ofLeague: 'load',
})

export const getLeagueAcceptedTrades = asyncAction({
  types: tradeOperation('GET_ACCEPTED_TRADES'),
  // Covers the whole league, so no team is needed.
  call: async (params: Pick<OfTeam, 'leagueId'>, { userToken }) =>
    withGame('getLeagueAcceptedTrades', await League.acceptedTrades({ params, userToken })),
  ofLeague: 'load',
})

/**
 * Not exported: callers go through `getTeamTradeCoach`, which limits how often this runs for each
 * league and team.
 */
const loadTradeCoach = asyncAction({
  types: tradeOperation('GET_TRADE_COACH'),
  // The reply is passed on without a check for a game, unlike in the loads above.
  call: (params: OfTeam, { userToken }) => Leagues.teamTradeCoach({ params, userToken }),
})

/** Loads Velora's suggestions for a team, at most every ten seconds. */
export const getTeamTradeCoach = (params: OfTeam) =>
  createApiThunk({
    key: `${tradeActions.GET_TRADE_COACH_SUCCESS}-${params.leagueId}-${params.teamId}`,
    thunk: loadTradeCoach(params),
  })
