import { addDays } from 'date-fns/addDays'
import { startOfDay } from 'date-fns/startOfDay'
import { type DateLike, timeOf } from '@/util/dates'
import { DAY } from '@/util/durations'

export { isSameDay } from 'date-fns/isSameDay'

interface Range {
  /** Default: now. */
  readonly currentDate?: DateLike
  readonly endDate: DateLike
  readonly startDate: DateLike
}

/** Whether `currentDate` is after `startDate` and before `endDate`. */
export const isInDateRange = ({ currentDate = Date.now(), endDate, startDate }: Range) => {
  const current = timeOf(currentDate)
  return timeOf(startDate) < current && current < timeOf(endDate)
}

/** In ms. */
export const diff = (from: DateLike, to: DateLike) => timeOf(to) - timeOf(from)

export const diffDays = (from: DateLike, to: DateLike) => diff(from, to) / DAY

/** Whether a date has passed or is at most six days away. */
export const compareDates = (date: DateLike) => Math.ceil(diffDays(Date.now(), date)) < 7

export const calculateAge = (birthDate: Date) => {
  const today = new Date()
  const months = today.getMonth() - birthDate.getMonth()
  const isBefore = months < 0 || (months === 0 && today.getDate() < birthDate.getDate())
  return today.getFullYear() - birthDate.getFullYear() - Number(isBefore)
}

/** From the start of yesterday to the end of tomorrow. */
export const dayWindow = (moment: Date | number = Date.now()) => {
  const today = startOfDay(moment)
  return { end: addDays(today, 2).toISOString(), start: addDays(today, -1).toISOString() }
}
