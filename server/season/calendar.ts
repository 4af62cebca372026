import { DAY, MINUTE, WEEK } from '@/util/durations'
import { range } from '@/util/values'
import type { SeasonStart } from './types'

export const LAST_WEEK = 18

// A football week runs from Tuesday to the game on Monday night.
export const DAYS = [
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
  'Sunday',
  'Monday',
] as const

/** At this time some games are over, others are on and two are still to come. */
const SUNDAY_EVENING: SeasonStart = { week: 7, day: 'Sunday', time: '17:30' }

/** Reads a moment such as "7 Thursday 12:00". */
export const readMoment = (text: string): SeasonStart => {
  const [week, name, time = ''] = text.trim().split(/\s+/)
  const day = DAYS.find((one) => one === name)
  const isInSeason = range(1, LAST_WEEK).includes(Number(week))
  if (day && isInSeason && /^([01]?\d|2[0-3]):[0-5]\d$/.test(time)) {
    return { week: Number(week), day, time }
  }
  throw new Error(`"${text}" isn’t a moment in the season, such as "7 Thursday 12:00".`)
}

const sinceSeasonBegan = ({ week, day, time }: SeasonStart) => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number)
  return ((week - 1) * 7 + DAYS.indexOf(day)) * DAY + (hours * 60 + minutes) * MINUTE
}

export interface Calendar {
  readonly year: number
  readonly at: (moment: SeasonStart) => number
  readonly weekStartsAt: (week: number) => number
  readonly weekAt: (moment: number) => number
  /** Last season's calendar, on the same days of the week. */
  readonly yearBefore: () => Calendar
}

const calendarFrom = (beginning: number, year: number): Calendar => ({
  year,
  at: (moment) => beginning + sinceSeasonBegan(moment),
  weekStartsAt: (week) => beginning + (week - 1) * WEEK,
  weekAt: (moment) => Math.min(LAST_WEEK, Math.max(1, Math.floor((moment - beginning) / WEEK) + 1)),
  yearBefore: () => calendarFrom(beginning - 52 * WEEK, year - 1),
})

/**
 * Places the season around the current time, so that the app, its tokens and the server share one
 * clock.
 */
export const createCalendar = (now: number, start?: SeasonStart): Calendar => {
  const exact = now - sinceSeasonBegan(start ?? SUNDAY_EVENING)
  // Rounded, so that kickoffs aren't at odd minutes. A given `start` is kept exactly.
  const beginning = start ? exact : Math.round(exact / (15 * MINUTE)) * 15 * MINUTE
  return calendarFrom(beginning, new Date(beginning).getUTCFullYear())
}
