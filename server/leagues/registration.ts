/*
 * Lets users create leagues, join them, apply to them and open autopicks. All four go through
 * `newcomer` before a team is added or an application made; it refuses users who aren't known or
 * who fail the team count check. Creating and joining then add a team and let `welcome` note the
 * time and the mail subscription. A new league takes its id from the counter `lastLeagueId` and is
 * put in the shared `leagues` list.
 */
import { randomUUID } from 'node:crypto'
import type { Player, Season } from '../season/types'
import type { LeagueReads, Registration } from './contract'
import type { Applications } from './directory/applications'
import type { Autopicks } from './drafts/autopicks'
import { draftLine } from './drafts/draftTimes'
import { recallPlayers } from './drafts/formerPlayers'
import type { Invitations } from './invitations'
import { checkTeamCount, join } from './joining'
import { LeagueRuleError, type Refusal } from './LeagueRuleError'
import { addTeam, openLeague } from './membership'
import { checkName } from './names'
import { checkPassword } from './publishing'
import type { League, LeagueTeam } from './types'
import type { Winners } from './winners'

interface Books {
  readonly applications: Applications
  readonly autopicks: Autopicks
  readonly countTeams: (userId: string) => number
  readonly invitations: Invitations
  readonly leagues: League[]
  readonly winners: Winners
}

/** Collects all refusals, so that a form shows them together. */
const checkAll = (...checks: readonly (() => unknown)[]) => {
  const refusals = checks.flatMap((check): Refusal[] => {
    try {
      check()
      return []
    } catch (error) {
      // Only broken rules are collected; another error is thrown on at once, and the remaining
      // checks don't run.
      if (error instanceof LeagueRuleError) return [error]
      throw error
    }
  })
  // If both name and password are refused, the name's refusal is thrown with the password's in its
  // list of others.
  const [first, ...others] = refusals
  if (first) throw new LeagueRuleError(first.id, first.message, others)
}

export const createRegistration = (
  season: Season,
  reads: LeagueReads,
  { applications, autopicks, countTeams, invitations, leagues, winners }: Books,
): Registration => {
  // Ids of deleted leagues aren't reused, because devices may still have data about them.
  let lastLeagueId = Math.max(...leagues.map(({ id }) => Number(id)))

  /** Checks that the user can have another team. */
  const newcomer = (userId: string) => {
    const person = reads.person(userId)
    if (!person) throw new LeagueRuleError('notSignedIn', 'Sign in first.')
    checkTeamCount(countTeams(userId))
    return { person, isWinner: winners.has(userId) }
  }

  const welcome = (league: League, team: LeagueTeam, userId: string, wantsMail = false) => {
    const now = season.now()
    // `null` replaces an earlier subscription of the same user, so that it doesn't outlive a new
    // start without mail.
    const subscription = wantsMail ? { since: now, draftLine: draftLine(league) } : null
    team.joinedAt = { ...team.joinedAt, [userId]: now }
    team.subscriptions = { ...team.subscriptions, [userId]: subscription }
  }

  return {
    createLeague: ({ userId, imageUrl, maxTeams = 10, teamName, wantsMail, ...chosen }) => {
      const { isRenewed } = chosen
      const { person } = newcomer(userId)
      const name = chosen.name.trim()
      const password = chosen.password?.trim() ?? randomUUID().slice(0, 8)
      checkAll(
        () => isRenewed || checkName(name, 'league'),
        () => checkPassword(password),
      )
      // Sizes 4, 6 and so on up to 20 pass; 11 is refused. This check comes after `checkAll`, so
      // its refusal isn't shown together with those of name and password.
      if (maxTeams < 4 || maxTeams > 20 || maxTeams % 2 !== 0) {
        throw new LeagueRuleError('wrongSize', 'Choose an even number of teams from 4 to 20.')
      }
      // Counted up only after the checks, so a refused league uses up no id.
      lastLeagueId++
      const league = openLeague(season, {
        ...{ maxTeams, name, password },
        id: String(lastLeagueId),
        ownerUserId: userId,
        managerUserIds: [userId],
        ...(imageUrl && { imageUrl }),
      })
      welcome(league, addTeam(league, person, teamName), userId, wantsMail)
      leagues.push(league)
      if (isRenewed) {
        const { id, calendar } = league
        const worth = (player: Player) =>
          reads.projectedPlayerPoints(id, player.id, calendar.startWeek)
        recallPlayers(season, league, worth)
      }
      return league
    },
    joinLeague: ({ leagueId, userId, inviteCode = '', wantsMail, ...choice }) => {
      const league = reads.league(leagueId)
      const sent = invitations.find(inviteCode)
      // A code for another league counts as no invitation.
      const invitation = sent?.leagueId === leagueId ? sent : undefined
      const joining = newcomer(userId)
      const team = join(league, joining, { ...choice, invitation })
      welcome(league, team, userId, wantsMail)
      // Comes after `join`, so an invitation isn't accepted if joining is refused.
      invitations.accept(leagueId, joining.person, invitation)
      return league
    },
    createAutopick: (userId) => autopicks.open(newcomer(userId).person),
    applyToLeague: ({ leagueId, userId, note }) =>
      applications.apply(reads.league(leagueId), newcomer(userId), note),
  }
}
