import { parseDateWithNoTime } from '@/util/dateOptions'
import { formattedDate } from '@/util/dates'

/** Formats a day such as "2026-09-10". */
export const draftDayText = (day: string, pattern = 'EEEE, MMM d, yyyy') =>
  formattedDate(parseDateWithNoTime(day), pattern)
