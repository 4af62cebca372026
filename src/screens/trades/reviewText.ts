import { tradeReview } from '@/domain/constants'
import { parseDateWithNoTime } from '@/util/dateOptions'
import { formatDate } from '@/util/dates'
import { DAY } from '@/util/durations'
import type { AcceptedTradeView } from './tradesView'

/** The morning after the review's last day. */
const dayOfTrade = (reviewEndDate: string) => {
  const lastDay = parseDateWithNoTime(reviewEndDate)
  // A day of the clock change has an hour more or less.
  return lastDay ? formatDate(lastDay.getTime() + 1.5 * DAY, 'EEEE, MMM d') : ''
}

type Review = Pick<AcceptedTradeView, 'isManager' | 'isParty' | 'reviewEndDate' | 'reviewType'>

/** What an accepted trade waits for. */
export const reviewText = ({ isManager, isParty, reviewEndDate, reviewType }: Review) => {
  const date = dayOfTrade(reviewEndDate)
  if (reviewType === tradeReview.commish) {
    return isManager
      ? `This trade will process ${date}`
      : `Waiting on commissioner approval\nProcesses ${date}`
  }
  if (reviewType !== tradeReview.league) return ''
  return isParty ? `Pending league vote - ${date}` : `This trade will process ${date}`
}
