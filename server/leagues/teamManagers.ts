import type { Person } from '../season/types'
import { openPlaces } from './divisions'
import type { ManagerRole } from './invitations'
import { keepOut, refuseAfterSeason } from './joining'
import { LeagueRuleError } from './LeagueRuleError'
import { manages } from './membership'
import type { League, LeagueTeam } from './types'

/**
 * After the main manager, the co-manager takes over the team. Without one, it stays in the league
 * without a manager.
 */
export const leaveTeam = (team: LeagueTeam, userId: string) => {
  const managers = [team.ownerUserId, ...team.coManagerUserIds].filter((id) => id !== userId)
  const [ownerUserId = '', ...coManagerUserIds] = managers
  Object.assign(team, { coManagerUserIds, ownerUserId })
}

/** Removes a manager or co-manager; the team keeps its name and players. */
export const removeManager = (league: League, teamId: string, userId: string, now: number) => {
  refuseAfterSeason(league)
  const team = league.teams.find(({ id }) => id === teamId)
  if (!team || !manages(team, userId)) {
    throw new LeagueRuleError('managerNotFound', 'This manager has already left the team.')
  }
  // Without a team, the commissioner would no longer see the league.
  if (league.managerUserIds.includes(userId)) {
    throw new LeagueRuleError('ownTeam', 'You can’t remove the commissioner from a team.')
  }
  leaveTeam(team, userId)
  keepOut(league, [userId], now)
  return team
}

interface Wanted {
  readonly teamId: string
  readonly role: ManagerRole
  /** The user with the invited e-mail address; undefined if there is none. */
  readonly person: Person | undefined
}

/** Refuses invitations that couldn't be accepted. */
export const checkInvitation = (league: League, { person, role, teamId }: Wanted) => {
  refuseAfterSeason(league)
  const team = league.teams.find(({ id }) => id === teamId)
  if (!team && !openPlaces(league).some(({ id }) => id === teamId)) {
    throw new LeagueRuleError('teamNotFound', 'This team isn’t in the league.')
  }
  if (!team && role === 'comanager') {
    throw new LeagueRuleError('managerMissing', 'Invite a manager to this team first.')
  }
  if (role === 'manager' ? team?.ownerUserId : team?.coManagerUserIds.length) {
    throw new LeagueRuleError('placeTaken', 'Someone already has this spot.')
  }
  if (person && league.teams.some((one) => manages(one, person.userId))) {
    throw new LeagueRuleError('alreadyJoined', `${person.name} already has a team in this league.`)
  }
}
