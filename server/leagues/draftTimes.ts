import { DAY, HOUR } from '@/util/durations'
import { range } from '@/util/values'
import { zoneClock } from '@/util/zoneClock'

const DAYS_AHEAD = 14
/** How long before a live draft its room can be entered. */
export const DOORS_OPEN = HOUR

/** In UTC. It is the same day then from Hawaii to New York, whatever day the user picks it on. */
const HOURS = range(16, 23)

const pacific = zoneClock('America/Los_Angeles')

/** As the backends write days, in UTC. */
export const dayOf = (moment: number) => new Date(moment).toISOString().slice(0, 10)

const timesOn = (day: string) => HOURS.map((hour) => `${day}T${hour}:00:00.000Z`)

/** When leagues can draft: by themselves on a day, or with everybody there on the hour. */
export const draftTimes = (now: number) => {
  const auto = range(1, DAYS_AHEAD).map((days) => dayOf(now + days * DAY))
  return { auto, live: auto.flatMap(timesOn) }
}

/** The first hour for a live draft that isn't before the moment. */
export const nextDraftTime = (moment: number): number => {
  const times = [moment, moment + DAY].flatMap((day) => timesOn(dayOf(day)).map(Date.parse))
  return times.find((time) => time >= moment) ?? moment
}

const inWords = new Intl.DateTimeFormat('en-US', {
  ...{ day: 'numeric', hour: 'numeric', minute: '2-digit', month: 'long', weekday: 'long' },
  timeZone: 'America/New_York',
  timeZoneName: 'short',
})

/** "Sunday, October 25 at 7:00 PM EDT" */
export const momentInWords = (moment: number) => inWords.format(moment)

export const nextHour = (moment: number) => (Math.floor(moment / HOUR) + 1) * HOUR

/** The service drafts for a league while America sleeps. */
export const autoDraftTime = (day: string): number =>
  pacific.momentOf(new Date(`${day}T03:00:00Z`)).getTime()
