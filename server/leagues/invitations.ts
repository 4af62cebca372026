import { randomUUID } from 'node:crypto'
import type { League } from './types'

export type ManagerRole = 'manager' | 'comanager'

/** An invitation to manage a team, or to help its manager. */
export interface Invitation {
  /** Anybody with the code can accept the invitation, once. */
  readonly code: string
  readonly leagueId: string
  readonly teamId: string
  readonly email: string
  readonly role: ManagerRole
}

/** Path of the app's page for joining the league, with the password filled in. */
export const invitationPath = (
  { id: leagueId, password }: Pick<League, 'id' | 'password'>,
  invitation?: Invitation,
) => {
  const query = new URLSearchParams({
    leagueId,
    leaguePassword: password ?? '',
    ...(invitation && { inviteCode: invitation.code, teamId: invitation.teamId }),
  })
  return `/registration/privateleaguejoincreateteam?${query}`
}

export const createInvitations = () => {
  const open = new Map<string, Invitation>()

  return {
    /** Replaces an earlier invitation for the same place. */
    invite: (wanted: Omit<Invitation, 'code'>): Invitation => {
      const { leagueId, role, teamId } = wanted
      for (const one of open.values()) {
        const isSamePlace = one.leagueId === leagueId && one.teamId === teamId && one.role === role
        if (isSamePlace) open.delete(one.code)
      }
      const invitation = { ...wanted, code: randomUUID().slice(0, 8) }
      open.set(invitation.code, invitation)
      return invitation
    },
    find: (code: string) => open.get(code),
    of: (leagueId: string) => [...open.values()].filter((one) => one.leagueId === leagueId),
    accept: (code: string) => {
      open.delete(code)
    },
  }
}

export type Invitations = ReturnType<typeof createInvitations>
