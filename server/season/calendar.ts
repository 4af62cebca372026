import { DAY, MINUTE, WEEK } from '@/util/durations'
import type { SeasonStart } from './types'

export const LAST_WEEK = 18

// A week of football runs from Tuesday to the Monday night game.
export const DAYS = [
  'Tuesday',
  'Wednesday',
  'Thursday',
  'Friday',
  'Saturday',
  'Sunday',
  'Monday',
] as const

/** The first games are over, the late ones are on, and a night game is still to come. */
const SUNDAY_EVENING: SeasonStart = { week: 7, day: 'Sunday', time: '17:30' }

const sinceSeasonBegan = ({ week, day, time }: SeasonStart) => {
  const [hours = 0, minutes = 0] = time.split(':').map(Number)
  return ((week - 1) * 7 + DAYS.indexOf(day)) * DAY + (hours * 60 + minutes) * MINUTE
}

export interface Calendar {
  readonly year: number
  readonly at: (moment: SeasonStart) => number
  readonly weekStartsAt: (week: number) => number
  readonly weekAt: (moment: number) => number
}

/** Lays the season around the real present, so that the app, its tokens and the league share a clock. */
export const createCalendar = (now: number, start?: SeasonStart): Calendar => {
  const exact = now - sinceSeasonBegan(start ?? SUNDAY_EVENING)
  // Unless somebody asked for the very minute, kickoffs fall on the quarter of an hour.
  const beginning = start ? exact : Math.round(exact / (15 * MINUTE)) * 15 * MINUTE

  const weekStartsAt = (week: number) => beginning + (week - 1) * WEEK
  return {
    year: new Date(beginning).getUTCFullYear(),
    at: (moment) => beginning + sinceSeasonBegan(moment),
    weekStartsAt,
    weekAt: (moment) =>
      Math.min(LAST_WEEK, Math.max(1, Math.floor((moment - beginning) / WEEK) + 1)),
  }
}
