import { addDays } from 'date-fns/addDays'
import { addHours } from 'date-fns/addHours'
import { startOfDay } from 'date-fns/startOfDay'
import { startOfHour } from 'date-fns/startOfHour'

/** What a list is asked for: whole hours or days of the device's clock. */
export interface TimeWindow {
  readonly endTime: string
  readonly startTime: string
}

const windowOf = (start: Date, end: Date): TimeWindow => ({
  endTime: end.toISOString(),
  startTime: start.toISOString(),
})

/** So many hours before and after the hour in which `now` lies, such as -6 and 6. */
export const hoursAround = (now: number, from: number, to: number) => {
  const hour = startOfHour(now)
  return windowOf(addHours(hour, from), addHours(hour, to))
}

/** The days from today on, by the calendar: one that a clock change shortens counts too. */
export const daysFrom = (now: number, days: number) => {
  const today = startOfDay(now)
  return windowOf(today, addDays(today, days))
}

/** From yesterday on, until what can be looked forward to by now. */
export const getLiveStreamDataStartAndEndTime = () => {
  const today = startOfDay(Date.now())
  return windowOf(addDays(today, -1), addDays(today, 8))
}

/** Two days that hold the whip-around channel's Sunday in every zone of the country. */
export const aroundGameDay = (now: number) => {
  const start = addDays(startOfDay(now), -1)
  start.setHours(Math.floor(23 - Math.abs(start.getTimezoneOffset()) / 60))
  return windowOf(start, addDays(start, 2))
}
