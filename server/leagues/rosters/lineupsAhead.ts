import type { LeagueTeam, Roster } from '../types'
import { BENCH, isStarterSlot } from './slots'

type Lineups = Pick<LeagueTeam, 'lineupsAhead' | 'rosters'>

/** Remembers that the manager has set the lineup of this week. */
export const keepLineup = (team: Lineups, week: number) => {
  const lineup = team.rosters[week] ?? {}
  const starters = Object.keys(lineup).filter((id) => isStarterSlot(lineup[id] ?? BENCH))
  team.lineupsAhead = { ...team.lineupsAhead, [week]: starters }
}

export const isSetAhead = ({ lineupsAhead }: Lineups, week: number) =>
  lineupsAhead?.[week] !== undefined

/**
 * Fills the places of starters who have left a lineup with the players who have these places in
 * `model`, the lineup of another week. Only players on the bench move.
 */
export const fillPlaces = (before: Roster, after: Roster, model: Roster): Roster => {
  let filled = after
  for (const [playerId, place] of Object.entries(before)) {
    if (!isStarterSlot(place) || after[playerId] === place) continue
    const next = Object.keys(model).find((id) => model[id] === place && filled[id] === BENCH)
    if (next) filled = { ...filled, [next]: place }
  }
  return filled
}

/**
 * Replaces the rosters of these weeks, since players have joined or left the team. `current` is the
 * lineup of the current week. A lineup whose starter has left is no longer the manager's own.
 */
export const replaceRosters = (
  team: Lineups,
  rosters: readonly (readonly [week: number, roster: Roster])[],
  current: Roster = {},
) => {
  for (const [week, roster] of rosters) {
    team.rosters[week] = fillPlaces(team.rosters[week] ?? {}, roster, current)
  }
  const kept = Object.entries(team.lineupsAhead ?? {}).filter(([week, starters]) =>
    starters.every((id) => team.rosters[Number(week)]?.[id]),
  )
  team.lineupsAhead = Object.fromEntries(kept)
}
