import { DAY, HOUR, WEEK } from '@/util/durations'
import type { Season } from '../../season/types'
import type { League } from '../types'

/** Claims are decided on Wednesday mornings, when no player is locked. */
export const waiverRun = (season: Season, week: number) => season.week(week).startsAt + 33 * HOUR

const runAfter = (season: Season, moment: number) => {
  const run = waiverRun(season, season.weekAt(moment))
  return run > moment ? run : run + WEEK
}

/** Until the next run, these players can only be claimed, except in leagues without waivers. */
export const putOnWaivers = (
  season: Season,
  { settings, waivers }: League,
  playerIds: readonly string[],
  at: number,
) => {
  const hasWaivers = Number(settings.numWaiverDays) > 0
  for (const playerId of playerIds) waivers[playerId] = hasWaivers ? runAfter(season, at) : at
}

/** The last whole day on waivers, which is the day before the run. */
export const lastDayOnWaivers = (endsAt: number) => new Date(endsAt - DAY).toISOString()
