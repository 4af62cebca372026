import { twoDigits } from './numbers'
import { convertYearNumberToWords } from './yearInWords'

const MONTHS = [
  ...['January', 'February', 'March', 'April', 'May', 'June', 'July'],
  ...['August', 'September', 'October', 'November', 'December'],
]
const DAYS = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday']

const abbreviated = (name: string) => name.slice(0, 3)

export const getMonthName = (date: Date) => MONTHS[date.getMonth()] ?? ''
export const getMonthAbbreviation = (date: Date) => abbreviated(getMonthName(date))
export const getDayName = (date: Date) => DAYS[date.getDay()] ?? ''
export const getDayAbbreviation = (date: Date) => abbreviated(getDayName(date))

export const getDateInWords = (date: Date) => ({
  dayName: getDayName(date),
  monthName: getMonthName(date),
  yearName: convertYearNumberToWords(date.getFullYear()),
})

interface Written {
  readonly date: Date
  /** Has the day before the month. */
  readonly isEuroUser?: boolean
  readonly shortYear?: boolean
}

/** "09/10/2026". */
export const formattedDate = ({ date, isEuroUser = false, shortYear = false }: Written) => {
  const monthAndDay = [twoDigits(date.getMonth() + 1), twoDigits(date.getDate())]
  const year = String(date.getFullYear())
  return [
    ...(isEuroUser ? monthAndDay.toReversed() : monthAndDay),
    shortYear ? year.slice(-2) : year,
  ].join('/')
}

/** "THU 09/10". */
export const dayMonthFormattedDate = (date: Date) =>
  `${getDayAbbreviation(date).toUpperCase()} ${formattedDate({ date }).slice(0, 5)}`
