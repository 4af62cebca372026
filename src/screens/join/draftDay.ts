import { parseDateWithNoTime } from '@/util/dateOptions'
import { formattedDate } from '@/util/dates'

/** A day of the directory, such as "2026-09-10", in words. */
export const draftDayText = (day: string, pattern = 'EEEE, MMM d, yyyy') =>
  formattedDate(parseDateWithNoTime(day), pattern)
