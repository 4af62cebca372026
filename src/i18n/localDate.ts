import { SPANISH_CODE } from '@/config/constants/languages'
import { type DateLike, formattedDate, parseDate } from '@/util/dates'
import { i18nService } from './i18nService'

const MONTHS = [
  'enero',
  'febrero',
  'marzo',
  'abril',
  'mayo',
  'junio',
  'julio',
  'agosto',
  'septiembre',
  'octubre',
  'noviembre',
  'diciembre',
]
const DAYS = ['domingo', 'lunes', 'martes', 'miércoles', 'jueves', 'viernes', 'sábado']

const SHORT = 3

/** "Tuesday, Dec 29 at 1:00 PM" is "martes, 29 dic, 1:00 PM" in Spanish. */
const toSpanish = (pattern: string, date: Date) =>
  pattern
    .replace(/(M+)\.? (d+)(, (?=y))?/, (_, month, day, year) => {
      const link = month.length > SHORT ? " 'de' " : ' '
      return [day, link, month, year && link].join('')
    })
    .replace(" 'at'", ',')
    .replace(/M{3,}|E{3,}/g, (letters) => {
      const name = letters.startsWith('M') ? MONTHS[date.getMonth()] : DAYS[date.getDay()]
      return `'${letters.length > SHORT ? name : name?.slice(0, SHORT)}'`
    })

/**
 * Formats a date in the user's language, for dates that stand alone or beside translated texts. The
 * pattern is the English one. English sentences take `formattedDate`.
 */
export const localDate = (value: DateLike, pattern: string) => {
  const date = parseDate(value)
  const isSpanish = date && i18nService.language() === SPANISH_CODE
  return formattedDate(date, isSpanish ? toSpanish(pattern, date) : pattern)
}
