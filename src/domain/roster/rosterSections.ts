import { isEmptySlot } from './places'
import type { TeamRoster } from './types'

/** Title and key of each group in a `TeamRoster`. */
export const ROSTER_GROUPS = [
  ['STARTERS', 'starters'],
  ['BENCH', 'bench'],
  ['RESERVE', 'reserve'],
] as const

/** A team's players as sections of a list, without empty slots and empty sections. */
export const getRosterSections = (teamRoster: TeamRoster) =>
  ROSTER_GROUPS.map(([title, group]) => ({
    title,
    data: teamRoster[group].filter((place) => !isEmptySlot(place)),
  })).filter(({ data }) => data.length > 0)
