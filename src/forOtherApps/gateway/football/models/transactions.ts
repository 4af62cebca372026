import { defineModel } from '@/api/gateway/defineModel'
import { CLUB_SUMMARY, POSITION, shared } from '@/api/gateway/football/models/shared'

export const transactions = defineModel(
  {
    Transactions: 'transactions:[TransactionsTransactions] pagination:PageToken',
    TransactionsTransactions: `date:day! season person:InjuryReportByGameHomePerson
      sourceTeam:TransactionsSourceTeam destinationTeam:TransactionsDestinationTeam description
      descriptionAbbr transactionType position=${POSITION}`,
    TransactionsSourceTeam: CLUB_SUMMARY,
    TransactionsDestinationTeam: CLUB_SUMMARY,
  },
  shared,
)
