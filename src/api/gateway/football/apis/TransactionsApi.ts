/*
 * Declares the read operations for football transactions, each as a path mapped to a row of
 * operation name, parameters and result. The rows end in the same paging text and decode to the
 * `Transactions` record of the model passed alongside.
 */
import { defineApi } from '../../defineApi'
import { API_PATH } from '../apiPath'
import { transactions } from '../models/transactions'

const PAGE = 'limit pageToken -> Transactions'

/**
 * A star marks a required parameter. Month is required until a transaction type narrows the
 * request, and then only the year is.
 */
export class TransactionsApi extends defineApi(API_PATH, transactions, {
  '/transactions': `transactionsGet: year* month* ${PAGE}`,
  '/transactions/team/{teamId}': `transactionsTeamTeamIdGet: teamId year* month* ${PAGE}`,
  '/transactions/team/{teamId}/transactionType/{transactionType}': `transactionsTeamTeamIdTransactionTypeTransactionTypeGet: teamId transactionType year*
    month ${PAGE}`,
  '/transactions/transactionType/{transactionType}': `transactionsTransactionTypeTransactionTypeGet: transactionType year* month ${PAGE}`,
}) {}
