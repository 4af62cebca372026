import { format } from 'date-fns/format'
import { isValid } from 'date-fns/isValid'
import { toDate } from 'date-fns/toDate'
import { DAY } from './durations'

export type DateLike = Date | number | string | null | undefined

/** `null` for missing or invalid dates. */
export const parseDate = (value: DateLike) => {
  if (value === null || value === undefined || value === '') return null
  const date = typeof value === 'string' ? new Date(value) : toDate(value)
  return isValid(date) ? date : null
}

/** In ms since 1970; NaN for invalid dates, so that every comparison is false. */
export const timeOf = (value: DateLike) => parseDate(value)?.getTime() ?? Number.NaN

/** Whether a value is a date after 1970: services write 0 for "no date". */
export const isValidDate = (value: DateLike) => timeOf(value) > 0

/**
 * When a day such as "2026-11-25" has ended in the whole country: in Hawaii it ends last. NaN for an
 * invalid day.
 */
export const dayEndsAt = (day: string) => Date.parse(`${day}T00:00:00-10:00`) + DAY

const zoneName = (date: Date) =>
  date.toLocaleDateString('en-US', { timeZoneName: 'short' }).split(' ').at(-1)

/**
 * Formats a date by a pattern, such as "EEE h:mma"; "" for invalid dates. "z" comes from the
 * system, which says "EST" where the library says "GMT-5".
 */
export const formattedDate = (value: DateLike, pattern = 'MM/dd') => {
  const date = parseDate(value)
  if (!date) return ''
  const named = pattern.replace(/'[^']*'|z+/g, (part) =>
    part.startsWith('z') ? `'${zoneName(date)}'` : part,
  )
  return format(date, named)
}

/** Such as "2026-09-10", the services' notation. */
export const formattedFullDate = (value: DateLike, separator = '-') =>
  formattedDate(value, 'yyyy-MM-dd').replaceAll('-', separator)
