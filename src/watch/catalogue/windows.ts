import { addDays } from 'date-fns/addDays'
import { addHours } from 'date-fns/addHours'
import { startOfDay } from 'date-fns/startOfDay'
import { startOfHour } from 'date-fns/startOfHour'
import { leagueNow } from '@/util/leagueTime'

/** A time window for a search, in whole hours or days of the device's time zone. */
export interface TimeWindow {
  readonly endTime: string
  readonly startTime: string
}

const windowOf = (start: Date, end: Date): TimeWindow => ({
  endTime: end.toISOString(),
  startTime: start.toISOString(),
})

/** A window in hours relative to the current hour, such as -6 to 6. */
export const hoursAround = (now: number, from: number, to: number) => {
  const hour = startOfHour(now)
  return windowOf(addHours(hour, from), addHours(hour, to))
}

/** A window of whole calendar days, starting with today. */
export const daysFrom = (now: number, days: number) => {
  const today = startOfDay(now)
  return windowOf(today, addDays(today, days))
}

/** From yesterday to a week from now. */
export const getLiveStreamDataStartAndEndTime = () => {
  const today = startOfDay(leagueNow())
  return windowOf(addDays(today, -1), addDays(today, 8))
}

/** Two days that include the whole of today in every US time zone, for the Brivio channel. */
export const aroundGameDay = (now: number) => {
  const start = addDays(startOfDay(now), -1)
  start.setHours(Math.floor(23 - Math.abs(start.getTimezoneOffset()) / 60))
  return windowOf(start, addDays(start, 2))
}
