import { addDays } from 'date-fns/addDays'
import { parseDateWithNoTime } from '@/util/dateOptions'
import { type DateLike, formattedDate } from '@/util/dates'

/** Until when a player can be claimed: waivers are decided in the night after the day named. */
export const getWaiverEndDateText = (waiverEndDate: DateLike) => {
  const lastDay = parseDateWithNoTime(waiverEndDate)
  return lastDay ? `Pending until ${formattedDate(addDays(lastDay, 1), 'EEE. MMM d')}` : ''
}
