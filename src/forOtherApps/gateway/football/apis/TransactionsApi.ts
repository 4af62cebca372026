/*
 * Offers GET calls for transactions of a year, for the league or one team, with or without a
 * transaction type in the path. All four share one decoder. The month carries an asterisk in the
 * calls without a type and none in those with one.
 */
import { defineApi } from '@/api/gateway/defineApi'
import { API_PATH } from '@/api/gateway/football/apiPath'
import { transactions } from '../models/transactions'

const PAGE = 'limit pageToken'

export class TransactionsApi extends defineApi(API_PATH, {
  transactionsGet: ['/transactions', `year* month* ${PAGE}`, transactions.TransactionsFromJSON],
  transactionsTeamTeamIdGet: [
    '/transactions/team/{teamId}',
    `teamId year* month* ${PAGE}`,
    transactions.TransactionsFromJSON,
  ],
  transactionsTeamTeamIdTransactionTypeTransactionTypeGet: [
    '/transactions/team/{teamId}/transactionType/{transactionType}',
    `teamId transactionType year* month ${PAGE}`,
    transactions.TransactionsFromJSON,
  ],
  transactionsTransactionTypeTransactionTypeGet: [
    '/transactions/transactionType/{transactionType}',
    `transactionType year* month ${PAGE}`,
    transactions.TransactionsFromJSON,
  ],
}) {}
