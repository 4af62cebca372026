import type { League, LeagueTeam } from './types'

export const isManaged = ({ ownerUserId }: Pick<LeagueTeam, 'ownerUserId'>) => ownerUserId !== ''

/** The teams that count as taken. */
export const managedTeams = ({ teams }: Pick<League, 'teams'>) => teams.filter(isManaged)

/** Removes the last teams that nobody manages, if the league has more than `size` teams. */
export const dropAbandoned = (league: League, size: number) => {
  const { removedTeamIds, teams } = league
  const abandoned = teams.filter((team) => !isManaged(team))
  const surplus = abandoned.slice(Math.max(0, abandoned.length + size - teams.length))
  for (const team of surplus) teams.splice(teams.indexOf(team), 1)
  league.removedTeamIds = [...removedTeamIds, ...surplus.map(({ id }) => id)]
}
