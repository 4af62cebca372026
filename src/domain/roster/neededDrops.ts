import type { LeagueSettings } from '@/domain/league/types'
import { getLineupPlayerIds, getMaxRosterSize } from './layout'
import type { TeamRoster } from './types'

/** Ids of the players that a team gets and gives. */
export interface Exchange {
  readonly gets: readonly string[]
  readonly gives: readonly string[]
}

export interface RosterMove extends Exchange {
  readonly leagueSettings: Partial<LeagueSettings> | null | undefined
  /** One for each loaded week of `getDecidingWeeks`. Later weeks may have less room. */
  readonly rosters: readonly TeamRoster[]
}

/** Number of players above the limit after the exchange; negative if there is room. */
const surplusIn = ({ gets, gives, leagueSettings }: RosterMove, teamRoster: TeamRoster) => {
  const held = getLineupPlayerIds(teamRoster)
  // Giving away a player in the reserve doesn't make room.
  const staying = held.filter((playerId) => !gives.includes(playerId))
  return staying.length + gets.length - getMaxRosterSize({ leagueSettings })
}

export const getDropCount = (move: RosterMove): number =>
  Math.max(0, ...move.rosters.map((teamRoster) => surplusIn(move, teamRoster)))

/** Whether dropping the player makes room in every week that lacks it. */
export const isNeededDrop = (playerId: string, move: RosterMove): boolean =>
  move.rosters.every(
    (teamRoster) =>
      surplusIn(move, teamRoster) <= 0 || getLineupPlayerIds(teamRoster).includes(playerId),
  )
