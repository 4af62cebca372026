import { range } from '@/util/values'
import { remember } from '../../season/collections'
import { LeagueRuleError } from '../LeagueRuleError'
import type { League, LeagueTeam, Roster } from '../types'
import { rosterSize } from './lineups'
import { BENCH, RESERVE } from './slots'

export const countIn = (roster: Roster, slotId: string) =>
  Object.values(roster).filter((taken) => taken === slotId).length

/** Players in reserve don't count. */
const activeSize = (roster: Roster) =>
  Object.values(roster).filter((slotId) => slotId !== RESERVE).length

/** How many players the team can add without dropping any; negative if it has too many. */
export const roomIn = (league: League, roster: Roster) => rosterSize(league) - activeSize(roster)

/** How many players the team can add for `week` and the rest of the season without dropping any. */
export const roomFrom = (league: League, { rosters }: LeagueTeam, week: number) => {
  const different = new Set(range(week, league.calendar.endWeek).map((later) => rosters[later]))
  return Math.min(...[...different].map((roster = {}) => roomIn(league, roster)))
}

/** Id of a slot with more players than it allows. */
export const overfull = ({ slots }: League, roster: Roster) =>
  Object.entries(slots).find(([id, limit]) => id !== BENCH && countIn(roster, id) > limit)?.[0]

/** Refuses rosters with too many players in any of these weeks. */
export const refuseCrowded = (
  league: League,
  rosters: readonly (readonly [week: number, roster: Roster])[],
  team = 'your team',
) => {
  const room = remember((roster: Roster) => roomIn(league, roster))
  const crowded = rosters.find(([, roster]) => room(roster) < 0)
  if (!crowded) return
  throw new LeagueRuleError(
    'TEAM_OVER_MAX_ROSTER_SIZE',
    `There’s no room on ${team} in Week ${crowded[0]}.`,
  )
}
