/*
 * Types for loading trades and for each decision on one, from accepting to voting against it.
 */
import { actionTypes, asyncActionTypes } from '@/util/actionTypes'

export const tradeActions = {
  ...actionTypes('TRADE_', ['START', 'PURGE_ALL']),
  ...asyncActionTypes('TRADE_', [
    'ACCEPT_TRADE',
    'APPROVE_TRADE',
    'CANCEL_TRADE',
    'GET_ACCEPTED_TRADES',
    'GET_PROPOSED_TRADES',
    'GET_TRADE_COACH',
    'REJECT_TRADE',
    'VETO_TRADE',
    'VOTE_AGAINST_TRADE',
  ]),
}
