/*
 * Shrinks a league before its draft by removing pairs of teams or open places. Every check comes
 * before the first change, so a refused request leaves the league as it was. After that, the
 * teams, the removed ids and the size are updated together, and the result describes the change of
 * size.
 */
import { openPlaces } from './divisions'
import { keepOut } from './joining'
import { LeagueRuleError } from './LeagueRuleError'
import { drawFixtures } from './matchups'
import { manages } from './membership'
import type { League, SettingChange } from './types'

const FEWEST_TEAMS = 4

const refuse = (message: string) => new LeagueRuleError('teams', message)

/** Removes teams and open places, which makes the league smaller. */
export const removeTeams = (
  league: League,
  asked: readonly string[],
  now: number,
): SettingChange => {
  // Repeated ids count once: `['7', '7']` becomes one id and is refused as an odd number.
  const teamIds = [...new Set(asked)]
  const { calendar, managerUserIds, maxTeams, teams } = league
  const places = [...teams, ...openPlaces(league)].map(({ id }) => id)
  if (league.hasDraftBegun) throw refuse('You can only remove teams before the draft.')
  if (teamIds.length === 0 || teamIds.length % 2 === 1) {
    throw refuse('Teams must be removed in groups of two.')
  }
  if (!teamIds.every((id) => places.includes(id))) {
    throw new LeagueRuleError('teamNotFound', 'This team isn’t in the league.')
  }
  if (maxTeams - teamIds.length < FEWEST_TEAMS) {
    throw refuse(`A league needs at least ${FEWEST_TEAMS} teams.`)
  }
  // Equality is allowed: 8 - 2 = 6 passes with six playoff teams, but not with eight.
  if (maxTeams - teamIds.length < calendar.playoffTeams) {
    throw refuse(`${calendar.playoffTeams} teams reach the playoffs. Choose fewer of them first.`)
  }
  const removed = teams.filter(({ id }) => teamIds.includes(id))
  if (removed.some((team) => managerUserIds.some((userId) => manages(team, userId)))) {
    throw refuse('You can’t remove a commissioner’s team.')
  }

  // `removed` is a separate array, so splicing `teams` here doesn't make the loop skip a team.
  for (const team of removed) {
    keepOut(league, [team.ownerUserId, ...team.coManagerUserIds], now)
    teams.splice(teams.indexOf(team), 1)
  }
  league.removedTeamIds = [...league.removedTeamIds, ...teamIds]
  league.maxTeams = maxTeams - teamIds.length
  // Comes after the teams and `maxTeams` have changed, so the fixtures are drawn for the smaller
  // league.
  drawFixtures(league)
  return { setting: 'maxTeams', from: String(maxTeams), to: String(league.maxTeams) }
}
