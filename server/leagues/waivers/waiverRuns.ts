import { DAY, HOUR, WEEK } from '@/util/durations'
import type { Season } from '../../season/types'
import { dayOf, momentOn } from '../newYorkTime'
import { isLocked } from '../rosters/locks'
import type { League } from '../types'

/** Claims are decided at nine in the morning. */
const DECIDED_AT = 9 * HOUR

/** The week's busiest decision, on Wednesday: invented managers put in their claims for it. */
export const waiverRun = (season: Season, week: number) =>
  season.week(week).startsAt + DAY + DECIDED_AT

/**
 * The morning on which a player who leaves his team at that time becomes a free agent. If he can't
 * join another team by then, it's the first morning of the next week.
 */
const endOfWaivers = (season: Season, league: League, playerId: string, at: number) => {
  const { calendar, settings, teams } = league
  const { startsAt } = season.week(season.weekAt(at))
  const day = Math.floor((at - startsAt) / DAY) + Number(settings.numWaiverDays)
  const end = startsAt + day * DAY + DECIDED_AT
  const week = Math.max(season.weekAt(end), calendar.startWeek)
  const player = season.player(playerId)
  const isTooLate =
    settings.waiverLock === '1' && player && isLocked(season, league, player, week, end)
  // A trade can take effect next week.
  const isStillOwned = teams.some(({ rosters }) => rosters[week]?.[playerId])
  return isTooLate || isStillOwned ? season.week(week).startsAt + WEEK + DECIDED_AT : end
}

export const hasWaivers = ({ settings }: League) => Number(settings.numWaiverDays) > 0

/** During the waiver period, these players can only be claimed. */
export const putOnWaivers = (
  season: Season,
  league: League,
  playerIds: readonly string[],
  at: number,
) => {
  for (const playerId of playerIds) {
    const end = hasWaivers(league) ? endOfWaivers(season, league, playerId, at) : at
    league.waivers[playerId] = end
  }
}

/**
 * The last whole day on waivers, which is the day before the claims are decided. Its time is that of
 * the decision. In the evening, when the next day has begun in UTC, it is a little earlier, because the
 * app reads the day in UTC.
 */
export const lastDayOnWaivers = (endsAt: number) => {
  const endOfDay = Date.parse(`${dayOf(endsAt, -1)}T23:59:59Z`)
  return new Date(Math.min(endsAt - DAY, endOfDay)).toISOString()
}

/** Noon on the day of the decision: the app shows its local day, which is the same in all of America. */
export const dayOfDecision = (endsAt: number) => new Date(momentOn(dayOf(endsAt), 12)).toISOString()
