import type { Person } from '../season/types'
import { openPlaces } from './divisions'
import type { Invitation } from './invitations'
import { LeagueRuleError } from './LeagueRuleError'
import { addTeam, manages } from './membership'
import { checkName } from './names'
import { asksForPassword } from './publishing'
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

/** Refuses members. A league for winners also refuses people who haven't won a league. */
export const checkEntry = (league: League, { isWinner, person }: Newcomer) => {
  if (league.teams.some((team) => manages(team, person.userId))) {
    throw new LeagueRuleError('alreadyJoined', 'You already have a team in this league.')
  }
  if (isForWinners(league) && !isWinner) {
    throw new LeagueRuleError('winnersOnly', 'This league is for past league winners only.')
  }
}

const checkKey = (league: League, { invitation, password }: Key) => {
  if (invitation || !asksForPassword(league) || league.password === password) return
  throw new LeagueRuleError(
    'leaguePassword',
    'That password isn’t right. Check it with your commissioner.',
  )
}

const takeOver = (team: LeagueTeam, { userId }: Person, name: string | undefined) => {
  if (name) team.name = checkName(name, 'team')
  team.ownerUserId = userId
  return team
}

interface Choice extends Key {
  readonly teamId?: string | undefined
  readonly teamName?: string | undefined
}

/** The newcomer gets the place of the invitation, or else the chosen or first open one. */
export const join = (league: League, newcomer: Newcomer, choice: Choice): LeagueTeam => {
  checkEntry(league, newcomer)
  checkKey(league, choice)
  const { person } = newcomer
  const { invitation, teamName } = choice
  const teamId = invitation?.teamId ?? choice.teamId
  const team = league.teams.find(({ id }) => id === teamId)
  if (team && invitation?.role === 'comanager') {
    if (team.coManagerUserIds.length > 0) {
      throw new LeagueRuleError('placeTaken', 'This team already has a co-manager.')
    }
    team.coManagerUserIds = [person.userId]
    return team
  }
  if (team?.ownerUserId) {
    throw new LeagueRuleError('placeTaken', 'Someone else has taken over this team.')
  }
  const hasFreePlace = openPlaces(league).length > 0
  const abandoned =
    team ?? (hasFreePlace ? undefined : league.teams.find((one) => !one.ownerUserId))
  return abandoned
    ? takeOver(abandoned, person, teamName)
    : addTeam(league, person, teamName, teamId)
}
