import type { Person } from '../season/types'
import { openPlaces } from './divisions'
import type { Invitation } from './invitations'
import { LeagueRuleError } from './LeagueRuleError'
import { addTeam, manages } from './membership'
import { checkName } from './names'
import { asksForPassword } from './publishing'
import { isManaged } from './turnout'
import type { League, LeagueTeam } from './types'

/** A user can have at most this many teams. */
export const MOST_TEAMS = 15

export const checkTeamCount = (count: number) => {
  if (count < MOST_TEAMS) return
  throw new LeagueRuleError(
    'USER_OVER_MAX_TEAMS',
    `You already have ${MOST_TEAMS} teams, the most you can have.`,
  )
}

export interface Newcomer {
  readonly person: Person
  /** Whether the person has won a league, as winners leagues require. */
  readonly isWinner: boolean
}

interface Key {
  readonly invitation: Invitation | undefined
  readonly password?: string | undefined
}

export const isForWinners = ({ settings }: League) => settings.winnersLeague === '1'

/** Keeps removed managers out until they are invited again. */
export const keepOut = (league: League, userIds: readonly string[], now: number) => {
  const removed = userIds.map((userId) => [userId, now])
  league.removals = { ...league.removals, ...Object.fromEntries(removed) }
}

/** After the season, teams keep their managers, so that titles stay with those who won them. */
export const refuseAfterSeason = ({ phase }: League) => {
  if (phase !== 'finished') return
  throw new LeagueRuleError('seasonOver', 'This league’s season is over.')
}

/**
 * Refuses members, and managers whom the commissioner has removed since the invitation was sent. A
 * league for winners also refuses people who haven't won a league.
 */
export const checkEntry = (
  league: League,
  { isWinner, person }: Newcomer,
  invitation?: Invitation,
) => {
  if (league.teams.some((team) => manages(team, person.userId))) {
    throw new LeagueRuleError('alreadyJoined', 'You already have a team in this league.')
  }
  refuseAfterSeason(league)
  const removedAt = league.removals[person.userId]
  if (removedAt !== undefined && (invitation?.sentAt ?? 0) <= removedAt) {
    throw new LeagueRuleError(
      'removedFromLeague',
      'The commissioner has removed you from this league. To come back, ask them for a new invitation by email.',
    )
  }
  if (isForWinners(league) && !isWinner) {
    throw new LeagueRuleError('winnersOnly', 'This league is for past league winners only.')
  }
}

const checkKey = (league: League, { invitation, password }: Key) => {
  if (invitation || !asksForPassword(league) || league.password === password) return
  throw new LeagueRuleError(
    'leaguePassword',
    password
      ? 'That password isn’t right. Check it with your commissioner.'
      : 'This league needs a password. Ask your commissioner for it.',
  )
}

const takeOver = (team: LeagueTeam, { userId }: Person, name: string | undefined) => {
  if (name) team.name = checkName(name, 'team')
  team.ownerUserId = userId
  return team
}

/**
 * The newcomer gets the wanted place if nobody has it. Otherwise they get an open place or, if there
 * is none, a team without a manager.
 */
export const giveTeam = (
  league: League,
  person: Person,
  teamName?: string,
  wantedId?: string,
): LeagueTeam => {
  const abandoned = league.teams.filter((team) => !isManaged(team))
  const hasOpenPlace = !league.isDrafted && openPlaces(league).length > 0
  const free =
    abandoned.find(({ id }) => id === wantedId) ?? (hasOpenPlace ? undefined : abandoned[0])
  return free ? takeOver(free, person, teamName) : addTeam(league, person, teamName, wantedId)
}

interface Choice extends Key {
  readonly teamId?: string | undefined
  readonly teamName?: string | undefined
}

export const join = (league: League, newcomer: Newcomer, choice: Choice): LeagueTeam => {
  const { invitation, teamName } = choice
  checkEntry(league, newcomer, invitation)
  checkKey(league, choice)
  const { person } = newcomer
  const teamId = invitation?.teamId ?? choice.teamId
  const team = league.teams.find(({ id }) => id === teamId)
  const needsHelp = team && isManaged(team) && team.coManagerUserIds.length === 0
  if (needsHelp && invitation?.role === 'comanager') {
    team.coManagerUserIds = [person.userId]
    return team
  }
  return giveTeam(league, person, teamName, teamId)
}
