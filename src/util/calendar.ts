import { formattedDate as writeDate } from './dates'
import { convertYearNumberToWords } from './yearInWords'

export const getMonthName = (date: Date) => writeDate(date, 'MMMM')
export const getMonthAbbreviation = (date: Date) => writeDate(date, 'MMM')
export const getDayName = (date: Date) => writeDate(date, 'EEEE')
export const getDayAbbreviation = (date: Date) => writeDate(date, 'EEE')

export const getDateInWords = (date: Date) => ({
  dayName: getDayName(date),
  monthName: getMonthName(date),
  yearName: convertYearNumberToWords(date.getFullYear()),
})

interface Written {
  readonly date: Date
  /** The day comes first: "10/09/2026". */
  readonly isEuroUser?: boolean
  readonly shortYear?: boolean
}

/** Such as "09/10/2026". */
export const formattedDate = ({ date, isEuroUser = false, shortYear = false }: Written) =>
  writeDate(date, `${isEuroUser ? 'dd/MM' : 'MM/dd'}/${shortYear ? 'yy' : 'yyyy'}`)

/** Such as "THU 09/10". */
export const dayMonthFormattedDate = (date: Date) => writeDate(date, 'EEE MM/dd').toUpperCase()
