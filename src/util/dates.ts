import { format } from 'date-fns/format'
import { isValid } from 'date-fns/isValid'
import { toDate } from 'date-fns/toDate'

export type DateLike = Date | number | string | null | undefined

/** The date that a value gives, or null for none. */
export const parseDate = (value: DateLike) => {
  if (value === null || value === undefined || value === '') return null
  const date = typeof value === 'string' ? new Date(value) : toDate(value)
  return isValid(date) ? date : null
}

/** In epoch milliseconds; what can't be read as a date is before and after nothing. */
export const timeOf = (value: DateLike) => parseDate(value)?.getTime() ?? Number.NaN

/** Whether a value is a date of our age: services write 0 for none. */
export const isValidDate = (value: DateLike) => timeOf(value) > 0

const zoneName = (date: Date) =>
  date.toLocaleDateString('en-US', { timeZoneName: 'short' }).split(' ').at(-1)

/**
 * The date written by a pattern, such as "EEE h:mma"; "" for what can't be read as a date. For "z"
 * the library knows only "GMT-5", and the system "EST".
 */
export const formattedDate = (value: DateLike, pattern = 'MM/dd') => {
  const date = parseDate(value)
  if (!date) return ''
  const named = pattern.replace(/'[^']*'|z+/g, (part) =>
    part.startsWith('z') ? `'${zoneName(date)}'` : part,
  )
  return format(date, named)
}

/** "2026-09-10", as services write days. */
export const formattedFullDate = (value: DateLike, separator = '-') =>
  formattedDate(value, 'yyyy-MM-dd').replaceAll('-', separator)
