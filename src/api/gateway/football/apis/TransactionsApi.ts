import { defineApi } from '../../defineApi'
import { API_PATH } from '../apiPath'
import { transactions } from '../models/transactions'

const PAGE = 'limit pageToken -> Transactions'

export class TransactionsApi extends defineApi(API_PATH, transactions, {
  '/transactions': `year* month* ${PAGE}`,
  '/transactions/team/{teamId}': `teamId year* month* ${PAGE}`,
  '/transactions/team/{teamId}/transactionType/{transactionType}': `teamId transactionType year*
    month ${PAGE}`,
  '/transactions/transactionType/{transactionType}': `transactionType year* month ${PAGE}`,
}) {}
