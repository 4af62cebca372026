import { LeagueRuleError } from '../leagues/LeagueRuleError'
import type { League } from '../leagues/types'
import { type GameCall, leagueOf } from './call'

/**
 * The team in the request, and the user. Doesn't check whether the user manages the team; that is
 * up to the league's rules or to `managedTeamOf`.
 */
export const teamActOf = ({ fields, user }: GameCall) => ({
  leagueId: fields.text('leagueId'),
  teamId: fields.text('teamId'),
  userId: user().userId,
})

/** The team in the request; refuses users who don't manage it. */
export const managedTeamOf = (call: GameCall) => {
  const { leagueId, teamId, userId } = teamActOf(call)
  const team = call.leagues.team(leagueId, teamId)
  if (call.leagues.teamOf(leagueId, userId) === team) return { league: leagueOf(call), team }
  throw new LeagueRuleError('notYourTeam', 'Only the team’s managers can see its settings.')
}

/** The league in the request; if it's private, refuses all but members and administrators. */
export const leagueOfMember = (call: GameCall): League => {
  const league = leagueOf(call)
  const { userId, isAdministrator } = call.user()
  const isMember = call.leagues.teamOf(league.id, userId) !== undefined
  if (league.type === 'public' || isAdministrator || isMember) return league
  throw new LeagueRuleError('notAMember', 'Only members can see this league.')
}
