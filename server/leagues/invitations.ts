import { randomUUID } from 'node:crypto'
import type { Person, Season } from '../season/types'
import { draftLine } from './drafts/draftTimes'
import { managedTeams } from './turnout'
import type { League } from './types'

export type ManagerRole = 'manager' | 'comanager'

/** An invitation to manage a team, or to help its manager. */
export interface Invitation {
  /** Anybody with the code can accept the invitation, once. */
  readonly code: string
  readonly leagueId: string
  /** Id of the team or open place. If somebody else has it by then, the guest gets another. */
  readonly teamId: string
  /** The team's name at that time; missing for an open place. */
  readonly teamName?: string | undefined
  readonly email: string
  readonly role: ManagerRole
  readonly sentAt: number
  /** What the invitation says about the league's draft. */
  readonly draftLine: string
}

/**
 * Path of the app's page for joining the league, with the password filled in. Only co-managers get
 * the id of a team, whose manager they will help.
 */
export const invitationPath = (
  { id: leagueId, password }: Pick<League, 'id' | 'password'>,
  invitation?: Invitation,
) => {
  const query = new URLSearchParams({
    leagueId,
    leaguePassword: password ?? '',
    ...(invitation && { inviteCode: invitation.code }),
    ...(invitation?.role === 'comanager' && { teamId: invitation.teamId }),
  })
  return `/registration/privateleaguejoincreateteam?${query}`
}

export const createInvitations = (season: Season) => {
  let open: readonly Invitation[] = []
  const of = (leagueId: string) => open.filter((one) => one.leagueId === leagueId)
  const toManagers = (leagueId: string) => of(leagueId).filter(({ role }) => role === 'manager')

  return {
    /** Earlier invitations stay valid, even those for the same place. */
    invite: (
      league: League,
      guest: Pick<Invitation, 'email' | 'role' | 'teamId' | 'teamName'>,
    ): Invitation => {
      const invitation = {
        ...guest,
        code: randomUUID().slice(0, 8),
        draftLine: draftLine(league),
        leagueId: league.id,
        sentAt: season.now(),
      }
      open = [...open, invitation]
      return invitation
    },
    find: (code: string) => open.find((one) => one.code === code),
    /** The oldest first. */
    of,
    /** Those for managers, who get a place of their own. */
    toManagers,
    /** The number of free places that aren't kept for invited managers. */
    placesForOthers: (league: League) => {
      const { size } = new Set(toManagers(league.id).map(({ email }) => email.toLowerCase()))
      return league.maxTeams - managedTeams(league).length - size
    },
    /** Ends the invitation that a new member has used, and all others that they got. */
    accept: (leagueId: string, { email }: Person, used?: Invitation) => {
      open = open.filter(
        (one) =>
          one !== used &&
          (one.leagueId !== leagueId || one.email.toLowerCase() !== email.toLowerCase()),
      )
    },
  }
}

export type Invitations = ReturnType<typeof createInvitations>
