import type { Season } from '../season/types'
import type { LeagueReads } from './contract'
import { addNotice } from './feed'
import type { ManagersOwn } from './managersOwn'
import { manages } from './membership'
import { leaveTeam } from './teamManagers'
import type { League } from './types'

const oldestMember = ({ teams }: League) => {
  const members = teams.flatMap(({ coManagerUserIds, joinedAt, ownerUserId }) =>
    [ownerUserId, ...coManagerUserIds]
      .filter(Boolean)
      .map((userId) => ({ userId, since: joinedAt?.[userId] ?? 0 })),
  )
  return members.sort((one, other) => one.since - other.since)[0]?.userId
}

interface Books {
  readonly leagues: League[]
  readonly managersOwn: ManagersOwn
}

/**
 * Takes a user out of all leagues; their teams stay. A commissioner is followed by their co-manager
 * or the oldest member. If there is nobody left, the league closes.
 */
export const leaveLeagues = (
  season: Season,
  reads: LeagueReads,
  { leagues, managersOwn }: Books,
  userId: string,
) => {
  managersOwn.endWithAccount(userId)
  const nameOf = (id: string) => reads.person(id)?.name ?? ''
  for (const league of [...leagues]) {
    const team = league.teams.find((one) => manages(one, userId))
    if (team) {
      leaveTeam(team, userId)
      managersOwn.endWithLast(league, team)
    }
    if (league.ownerUserId !== userId) continue
    const successor = team?.ownerUserId || oldestMember(league)
    if (successor) {
      league.ownerUserId = successor
      league.managerUserIds = [successor]
      const news = `${nameOf(userId)} has left. Our new commissioner is ${nameOf(successor)}.`
      addNotice(season, league, news)
    } else leagues.splice(leagues.indexOf(league), 1)
  }
}
