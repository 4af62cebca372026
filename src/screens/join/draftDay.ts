import { localDate } from '@/i18n/localDate'
import { parseDateWithNoTime } from '@/util/dateOptions'

/** Formats a day such as "2026-09-10". */
export const draftDayText = (day: string, pattern = 'EEEE, MMM d, yyyy') =>
  localDate(parseDateWithNoTime(day), pattern)
