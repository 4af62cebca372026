import { type DateLike, formattedDate, formattedFullDate, parseDate } from './dates'

/** A choice of a dropdown; both texts are empty for what can't be read as a date. */
export interface DateOption {
  readonly value: string
  readonly label: string
}

/** The day on which a moment falls here. A date without a time needs `parseDateWithNoTime` first. */
export const dateOption = (moment: DateLike): DateOption => ({
  value: formattedFullDate(moment),
  label: formattedDate(moment, 'EEEE, MMM d'),
})

/** A moment as the backend writes it, with the time that clocks here show. */
export const timeOption = (moment: DateLike): DateOption => ({
  value: parseDate(moment)?.toISOString() ?? '',
  label: formattedDate(moment, 'h:mm a z'),
})

/**
 * The day that a text such as "2026-09-10" names, at its first moment here. Read as a date, it
 * would be midnight in UTC, which is still the day before in America.
 */
export const parseDateWithNoTime = (day: DateLike): Date | null => {
  const date = parseDate(day)
  return date && new Date(date.getUTCFullYear(), date.getUTCMonth(), date.getUTCDate())
}
