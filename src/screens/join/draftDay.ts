import { parseDateWithNoTime } from '@/util/dateOptions'
import { formatDate } from '@/util/dates'

/** A day of the directory, such as "2026-09-10", in words. */
export const draftDayText = (day: string, pattern = 'EEEE, MMM d, yyyy') =>
  formatDate(parseDateWithNoTime(day), pattern)
