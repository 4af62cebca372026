import { DAY } from '@/util/durations'
import { range } from '@/util/values'
import { LAST_WEEK } from '../../../season/calendar'
import type { Season } from '../../../season/types'

/** Value → its label. */
export type Options = Readonly<Record<string, string>>

export const NO_OR_YES: Options = { 0: 'No', 1: 'Yes' }

const counted = (counts: readonly number[], one: string): Options =>
  Object.fromEntries(counts.map((count) => [count, `${count} ${one}${count === 1 ? '' : 's'}`]))

export const seconds = (...counts: number[]) => counted(counts, 'second')
export const days = (...counts: number[]) => counted(counts, 'day')
export const players = (...counts: number[]) => counted(counts, 'player')
export const teams = (...counts: number[]) => counted(counts, 'team')

/** Limits such as "2 trades"; an empty value means no limit. */
export const limits = (one: string, ...counts: number[]): Options => ({
  '': 'No Limit',
  ...counted(counts, one),
})

/** Turns a plan such as "15-16-4" into "Weeks 15 to 16, 4 teams". */
export const playoffPlanLabel = (plan: string) => {
  const [first, last, count] = plan.split('-')
  return `Weeks ${first} to ${last}, ${count} teams`
}

export const playoffPlans = (...plans: string[]): Options => ({
  '': 'No Playoffs',
  ...Object.fromEntries(plans.map((plan) => [plan, playoffPlanLabel(plan)])),
})

export const LAST_WEEK_TO_START = 14

/** This week is among them until its first game. */
export const weeksToStart = (season: Season) => {
  const week = season.currentWeek()
  return range(season.week(week).hasStarted ? week + 1 : week, LAST_WEEK_TO_START)
}

export const startWeeks = (season: Season): Options =>
  Object.fromEntries(weeksToStart(season).map((week) => [week, `Week ${week}`]))

export const nextStartWeek = (season: Season) => String(weeksToStart(season)[0] ?? LAST_WEEK)

export const shortDay = new Intl.DateTimeFormat('en-US', {
  day: 'numeric',
  month: 'short',
  timeZone: 'UTC',
})

/** The first and the last week that can have the trade deadline. */
const DEADLINE_WEEKS = [9, 15] as const

export const tradeDeadlines = (season: Season): Options => ({
  '': 'No Deadline',
  ...Object.fromEntries(
    range(...DEADLINE_WEEKS).map((week) => {
      // The day before the week's first game.
      const day = new Date(season.week(week).startsAt + DAY)
      return [day.toISOString().slice(0, 10), `${shortDay.format(day)} (Week ${week})`]
    }),
  ),
})
