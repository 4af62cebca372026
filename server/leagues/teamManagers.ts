import type { Person } from '../season/types'
import { openPlaces } from './divisions'
import type { ManagerRole } from './invitations'
import { LeagueRuleError } from './LeagueRuleError'
import { manages } from './membership'
import type { League } from './types'

/** Frees a manager's or a co-manager's place; the team stays with its name and its players. */
export const removeManager = (league: League, teamId: string, userId: string) => {
  const team = league.teams.find(({ id }) => id === teamId)
  if (!team || !manages(team, userId)) {
    throw new LeagueRuleError('managerNotFound', 'This manager no longer has the team.')
  }
  // He would lose the league that he runs.
  if (league.managerUserIds.includes(userId)) {
    throw new LeagueRuleError('ownTeam', 'The commissioner can’t be removed from a team.')
  }
  if (team.ownerUserId === userId) team.ownerUserId = ''
  team.coManagerUserIds = team.coManagerUserIds.filter((id) => id !== userId)
}

interface Wanted {
  readonly teamId: string
  readonly role: ManagerRole
  /** Who has the address; undefined when it is new to the game. */
  readonly person: Person | undefined
}

/** Refuses an invitation that nobody could follow. */
export const checkInvitation = (league: League, { person, role, teamId }: Wanted) => {
  const team = league.teams.find(({ id }) => id === teamId)
  if (!team && !openPlaces(league).some(({ id }) => id === teamId)) {
    throw new LeagueRuleError('teamNotFound', 'This team is not in the league.')
  }
  if (!team && role === 'comanager') {
    throw new LeagueRuleError('managerMissing', 'Invite a manager for this team first.')
  }
  if (role === 'manager' ? team?.ownerUserId : team?.coManagerUserIds.length) {
    throw new LeagueRuleError('placeTaken', 'Somebody has this place already.')
  }
  if (person && league.teams.some((one) => manages(one, person.userId))) {
    throw new LeagueRuleError('alreadyJoined', `${person.name} already has a team in this league.`)
  }
}
