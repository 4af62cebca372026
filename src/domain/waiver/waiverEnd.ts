import { addDays } from 'date-fns/addDays'
import { parseDateWithNoTime } from '@/util/dateOptions'
import { type DateLike, formattedDate } from '@/util/dates'

/** Says until when a claim is pending. Waivers end in the night after `waiverEndDate`. */
export const getWaiverEndDateText = (waiverEndDate: DateLike) => {
  const lastDay = parseDateWithNoTime(waiverEndDate)
  return lastDay ? `Pending until ${formattedDate(addDays(lastDay, 1), 'EEE. MMM d')}` : ''
}
