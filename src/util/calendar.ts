/*
 * Writes a date in numbers, choosing the order of day and month and the length of the year.
 */
import { formattedDate as writeDate } from './dates'

interface Written {
  readonly date: Date
  /** The day comes first: "10/09/2026". */
  readonly isEuroUser?: boolean
  /**
   * True gives "26" instead of "2026".
   */
  readonly shortYear?: boolean
}

/** Such as "09/10/2026". */
export const formattedDate = ({ date, isEuroUser = false, shortYear = false }: Written) =>
  writeDate(date, `${isEuroUser ? 'dd/MM' : 'MM/dd'}/${shortYear ? 'yy' : 'yyyy'}`)
