import { type DateLike, formattedDate, formattedFullDate, parseDate } from './dates'

/** An option of a dropdown. Both strings are empty for an invalid date. */
export interface DateOption {
  readonly value: string
  readonly label: string
}

/** The local day of a moment. For a date without a time, use `parseDateWithNoTime` first. */
export const dateOption = (moment: DateLike): DateOption => ({
  value: formattedFullDate(moment),
  label: formattedDate(moment, 'EEEE, MMM d'),
})

/** The value is the backend's notation, the label the local time. */
export const timeOption = (moment: DateLike): DateOption => ({
  value: parseDate(moment)?.toISOString() ?? '',
  label: formattedDate(moment, 'h:mm a z'),
})

/**
 * Reads a day such as "2026-09-10" as local midnight. `new Date` would read it as midnight in UTC,
 * which is still the day before in America.
 */
export const parseDateWithNoTime = (day: DateLike): Date | null => {
  const date = parseDate(day)
  return date && new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate())
}

/** Reads a day as local midnight, and a day with a time as that moment. */
export const parseDayOrMoment = (value: string): Date | null =>
  value.includes('T') ? parseDate(value) : parseDateWithNoTime(value)
