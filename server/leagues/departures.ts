import type { Season } from '../season/types'
import type { LeagueReads } from './contract'
import { addNotice } from './feed'
import type { ManagersOwn } from './managersOwn'
import { manages } from './membership'
import { leaveTeam } from './teamManagers'
import type { League } from './types'

/** The oldest first. */
const membersOf = ({ teams }: League) =>
  teams
    .flatMap(({ coManagerUserIds, joinedAt, ownerUserId }) =>
      [ownerUserId, ...coManagerUserIds].map((id) => ({ id, since: joinedAt?.[id] ?? 0 })),
    )
    .sort((one, other) => one.since - other.since)
    .map(({ id }) => id)

interface Books {
  readonly leagues: League[]
  readonly managersOwn: ManagersOwn
}

/**
 * Takes a user out of all leagues; their teams stay. A commissioner is followed by their co-manager
 * or the oldest member, but not by fans: they have no accounts, and would never set a draft date. If
 * nobody else is left, the league closes.
 */
export const leaveLeagues = (
  season: Season,
  reads: LeagueReads,
  { leagues, managersOwn }: Books,
  userId: string,
) => {
  managersOwn.endWithAccount(userId)
  const nameOf = (id: string) => reads.person(id)?.name ?? ''
  const hasAccount = (id = '') => reads.people.some(({ userId }) => userId === id)
  for (const league of [...leagues]) {
    const team = league.teams.find((one) => manages(one, userId))
    if (team) {
      leaveTeam(team, userId)
      managersOwn.endWithLast(league, team)
    }
    if (league.ownerUserId !== userId) continue
    const successor = [team?.ownerUserId, ...membersOf(league)].find(hasAccount)
    if (successor) {
      league.ownerUserId = successor
      league.managerUserIds = [successor]
      const news = `${nameOf(userId)} has left. Our new commissioner is ${nameOf(successor)}.`
      addNotice(season, league, news)
    } else leagues.splice(leagues.indexOf(league), 1)
  }
}
