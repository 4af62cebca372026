/*
 * Turns stored priorities, which may have gaps, into places: with 1, 3 and 6, the team with 3 is
 * second.
 */
import type { League, LeagueTeam } from '../types'

/** The team's place in the waiver order, from 1. */
export const waiverPlace = ({ teams }: Pick<League, 'teams'>, { waiverPriority }: LeagueTeam) =>
  teams.filter((team) => team.waiverPriority <= waiverPriority).length

export const moveToEnd = ({ teams }: Pick<League, 'teams'>, team: LeagueTeam) => {
  team.waiverPriority = 1 + Math.max(...teams.map(({ waiverPriority }) => waiverPriority))
}
