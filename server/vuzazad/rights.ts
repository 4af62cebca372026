import { LeagueRuleError } from '../leagues/LeagueRuleError'
import type { League } from '../leagues/types'
import { type GameCall, leagueOf } from './call'

/** Who asks for a change, and of which team; the league's rules tell whether he may. */
export const teamActOf = ({ fields, user }: GameCall) => ({
  leagueId: fields.text('leagueId'),
  teamId: fields.text('teamId'),
  userId: user().userId,
})

/** A team's settings are its managers' business. */
export const managedTeamOf = (call: GameCall) => {
  const { leagueId, teamId, userId } = teamActOf(call)
  const team = call.leagues.team(leagueId, teamId)
  if (call.leagues.teamOf(leagueId, userId) === team) return { league: leagueOf(call), team }
  throw new LeagueRuleError('notYourTeam', 'Only its managers can see the settings of a team.')
}

/** What happens in a private league stays among its members. */
export const leagueOfMember = (call: GameCall): League => {
  const league = leagueOf(call)
  const { userId, isAdministrator } = call.user()
  const isMember = call.leagues.teamOf(league.id, userId) !== undefined
  if (league.type === 'public' || isAdministrator || isMember) return league
  throw new LeagueRuleError('notAMember', 'Only members can look into this league.')
}
