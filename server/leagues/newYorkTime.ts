import { DAY, HOUR } from '@/util/durations'
import { zoneClock } from '@/util/zoneClock'

// Where the league itself names a day, it is the day in New York, such as "2026-10-25".

const newYork = zoneClock('America/New_York')

const read = (moment: number) => newYork.read(new Date(moment)).getTime()
const momentOf = (shown: number) => newYork.momentOf(new Date(shown)).getTime()

/** The day of a moment, or the one that is some days later. */
export const dayOf = (moment: number, daysLater = 0) =>
  new Date(read(moment) + daysLater * DAY).toISOString().slice(0, 10)

/** The moment at which that hour begins. */
export const momentOn = (day: string, hour: number) => momentOf(Date.parse(day) + hour * HOUR)

/** The same time of day some days later, even if the clocks have changed by then. */
export const sameTimeAfter = (moment: number, days: number) => momentOf(read(moment) + days * DAY)

/** Such as "2026-10-25T19:00:00-04:00", which begins with the day. */
export const inNewYork = (moment: number) => {
  const hoursBehind = -newYork.offset(new Date(moment)) / 60
  return `${new Date(read(moment)).toISOString().slice(0, 19)}-0${hoursBehind}:00`
}
