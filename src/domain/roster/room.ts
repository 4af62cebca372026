import type { LeagueSettings } from '@/domain/league/types'
import { getLineupPlayerIds, getMaxRosterSize } from './layout'
import type { TeamRoster } from './types'

/** Players who come to a team and others who leave it. */
export interface Exchange {
  readonly gets: readonly string[]
  readonly gives: readonly string[]
}

export interface RosterMove extends Exchange {
  readonly leagueSettings: Partial<LeagueSettings> | null | undefined
  /** The team's in each week in which the move counts: a later one can be fuller than the first. */
  readonly rosters: readonly TeamRoster[]
}

/** How many players a week's roster has too many; below 0 there is room left. */
const surplusIn = ({ gets, gives, leagueSettings }: RosterMove, teamRoster: TeamRoster) => {
  const held = getLineupPlayerIds(teamRoster)
  // Who leaves the reserve makes no room for anybody else.
  const staying = held.filter((playerId) => !gives.includes(playerId))
  return staying.length + gets.length - getMaxRosterSize({ leagueSettings })
}

/** How many players the team has to drop for it; with room for all, none. */
export const getDropCount = (move: RosterMove): number =>
  Math.max(0, ...move.rosters.map((teamRoster) => surplusIn(move, teamRoster)))

/** Whether it helps to drop him: he has a place in every week that has none left. */
export const makesRoom = (playerId: string, move: RosterMove): boolean =>
  move.rosters.every(
    (teamRoster) =>
      surplusIn(move, teamRoster) <= 0 || getLineupPlayerIds(teamRoster).includes(playerId),
  )
