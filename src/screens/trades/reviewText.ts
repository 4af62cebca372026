/*
 * Words the line that tells what an accepted trade waits for, from the kind of review and the
 * user's part in it. The review's end date is moved on by one day, because the trade processes
 * after the last day of review.
 */
import { addDays } from 'date-fns/addDays'
import { tradeReview } from '@/domain/constants'
import { parseDateWithNoTime } from '@/util/dateOptions'
import { formattedDate, parseDate } from '@/util/dates'
import type { AcceptedTradeView } from './tradesView'

/** The day after the review's last one, which some leagues name with its hour. */
const dayOfTrade = (reviewEndDate: string) => {
  const hasTime = reviewEndDate.includes('T')
  const lastDay = hasTime ? parseDate(reviewEndDate) : parseDateWithNoTime(reviewEndDate)
  // A review that ends on 2023-11-28 gives "Wednesday, Nov 29".
  return lastDay ? formattedDate(addDays(lastDay, 1), 'EEEE, MMM d') : ''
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
  // Other kinds of review get no text, even if there is a date.
  if (reviewType !== tradeReview.league) return ''
  return isParty ? `Pending league vote - ${date}` : `This trade will process ${date}`
}
