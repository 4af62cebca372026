/*
 * Replaces a league's divisions in one step. The wanted list must name each team and each open
 * place exactly once; its ids are checked first, and the league is written to after that, so a
 * refused edit leaves it as it was.
 */
import { divisionsNamed, openPlaces } from './divisions'
import { LeagueRuleError } from './LeagueRuleError'
import type { League, SettingChange } from './types'

/** A new division, with the ids of its teams and open places. */
export interface WantedDivision {
  readonly name: string
  readonly teamIds: readonly string[]
}

const namesOf = ({ divisions }: Pick<League, 'divisions'>) =>
  divisions.map(({ name }) => name).join(', ')

/** Assigns all teams to new divisions and returns the changes. */
export const editDivisions = (
  league: League,
  wanted: readonly WantedDivision[],
): SettingChange[] => {
  if (league.phase === 'playoffs' || league.phase === 'finished') {
    throw new LeagueRuleError('divisions', 'The league’s playoffs have already started.')
  }
  const divisions = divisionsNamed(wanted.map(({ name }) => name))
  const placed = wanted.flatMap(({ teamIds }, index) =>
    teamIds.map((teamId) => [teamId, divisions[index]?.id ?? ''] as const),
  )
  const divisionOf = new Map(placed)
  const everybody = [...league.teams, ...openPlaces(league)].map(({ id }) => id)
  // An id listed twice makes `placed` longer than the map, which holds it once; the second test
  // finds teams and places left out.
  if (placed.length > divisionOf.size || !everybody.every((id) => divisionOf.has(id))) {
    throw new LeagueRuleError('divisions', 'Each team must be in exactly one division.')
  }
  if (!placed.every(([id]) => everybody.includes(id))) {
    throw new LeagueRuleError(
      'teamNotFound',
      'A team has left the league. Reload this page and try again.',
    )
  }

  const nameIn = (held: League['divisions'], divisionId: string) =>
    held.find(({ id }) => id === divisionId)?.name ?? ''
  const [from, to] = [namesOf(league), namesOf({ divisions })]
  // Teams are compared by the names of their divisions, since ids just count positions. This has
  // to run before the league gets its new divisions.
  const moves = league.teams.flatMap(({ divisionId, id, name }) => {
    const before = nameIn(league.divisions, divisionId)
    const after = nameIn(divisions, divisionOf.get(id) ?? '')
    return before === after ? [] : [{ from: `${name}: ${before}`, to: `${name}: ${after}` }]
  })
  league.divisions = divisions
  league.placeDivisions = Object.fromEntries(divisionOf)
  for (const team of league.teams) team.divisionId = divisionOf.get(team.id) ?? team.divisionId
  // If the names or their order change, that is reported alone, without the moves.
  const changes = from === to ? moves : [{ from, to }]
  return changes.map((change) => ({ setting: 'divisions', ...change }))
}
