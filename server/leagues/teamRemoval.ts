import { openPlaces } from './divisions'
import { LeagueRuleError } from './LeagueRuleError'
import { drawFixtures } from './matchups'
import { manages } from './membership'
import type { League, SettingChange } from './types'

const FEWEST_TEAMS = 4

const refuse = (message: string) => new LeagueRuleError('teams', message)

/** Takes teams out of the league, with or without a manager, and their places with them. */
export const removeTeams = (league: League, asked: readonly string[]): SettingChange => {
  const teamIds = [...new Set(asked)]
  const { managerUserIds, maxTeams, teams } = league
  const places = [...teams, ...openPlaces(league)].map(({ id }) => id)
  if (league.phase !== 'predraft') throw refuse('Teams can only be removed before the draft.')
  if (teamIds.length === 0 || teamIds.length % 2 === 1) {
    throw refuse('Teams must be removed in groups of two.')
  }
  if (!teamIds.every((id) => places.includes(id))) {
    throw new LeagueRuleError('teamNotFound', 'This team is not in the league.')
  }
  if (maxTeams - teamIds.length < FEWEST_TEAMS) {
    throw refuse(`A league has at least ${FEWEST_TEAMS} teams.`)
  }
  const removed = teams.filter(({ id }) => teamIds.includes(id))
  if (removed.some((team) => managerUserIds.some((userId) => manages(team, userId)))) {
    throw refuse('The commissioner’s own team can’t be removed.')
  }

  for (const team of removed) teams.splice(teams.indexOf(team), 1)
  league.removedTeamIds = [...league.removedTeamIds, ...teamIds]
  league.maxTeams = maxTeams - teamIds.length
  drawFixtures(league)
  return { setting: 'maxTeams', from: String(maxTeams), to: String(league.maxTeams) }
}
