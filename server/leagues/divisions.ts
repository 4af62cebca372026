import { range } from '@/util/values'
import type { Division, League } from './types'

/** Ids count from 1, in the order of the names. */
export const divisionsNamed = (names: readonly string[]): Division[] =>
  names.map((name, index) => ({ id: String(index + 1), name }))

export const ONE_DIVISION = divisionsNamed(['Division 1'])

export interface OpenPlace {
  /** Id of the team that will take the place. */
  readonly id: string
  readonly divisionId: string
}

/** Open places of the league. A user who doesn't choose one gets the first. */
export const openPlaces = ({
  divisions,
  maxTeams,
  placeDivisions,
  removedTeamIds,
  teams,
}: Pick<
  League,
  'divisions' | 'maxTeams' | 'placeDivisions' | 'removedTeamIds' | 'teams'
>): OpenPlace[] => {
  const taken = new Set([...teams.map(({ id }) => id), ...removedTeamIds])
  return range(1, maxTeams + removedTeamIds.length)
    .map((place) => ({
      id: String(place),
      divisionId: placeDivisions[place] ?? divisions[(place - 1) % divisions.length]?.id ?? '1',
    }))
    .filter(({ id }) => !taken.has(id))
    .slice(0, Math.max(0, maxTeams - teams.length))
}
