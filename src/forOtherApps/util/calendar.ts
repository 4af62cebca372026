import { formattedDate } from '@/util/dates'
import { convertYearNumberToWords } from './numbers'

export const getMonthName = (date: Date) => formattedDate(date, 'MMMM')
export const getMonthAbbreviation = (date: Date) => formattedDate(date, 'MMM')
export const getDayName = (date: Date) => formattedDate(date, 'EEEE')
export const getDayAbbreviation = (date: Date) => formattedDate(date, 'EEE')

export const getDateInWords = (date: Date) => ({
  dayName: getDayName(date),
  monthName: getMonthName(date),
  yearName: convertYearNumberToWords(date.getFullYear()),
})

/** Such as "THU 09/10". */
export const dayMonthFormattedDate = (date: Date) => formattedDate(date, 'EEE MM/dd').toUpperCase()
