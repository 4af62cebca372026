import { format } from 'date-fns/format'
import { isValid } from 'date-fns/isValid'
import { parse } from 'date-fns/parse'
import { toDate } from 'date-fns/toDate'

export type DateLike = Date | number | string | null | undefined

/** The date that a value gives (a text by the pattern, if there is one), or null for none. */
export const parseDate = (value: DateLike, pattern?: string) => {
  if (value === null || value === undefined || value === '') return null
  const date =
    typeof value === 'string'
      ? pattern
        ? parse(value, pattern, new Date())
        : new Date(value)
      : toDate(value)
  return isValid(date) ? date : null
}

/** The date written by a pattern, such as "EEE h:mma"; "" for what can't be read as a date. */
export const formatDate = (value: DateLike, pattern: string) => {
  const date = parseDate(value)
  return date ? format(date, pattern) : ''
}
