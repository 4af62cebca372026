import { DAY, MINUTE } from '@/util/durations'
import { lackOf } from '../../draft/missingManagers'
import { createRandom } from '../../season/random'
import type { Person } from '../../season/types'
import { openPlaces } from '../divisions'
import { ROOM_OPENS_BEFORE } from '../drafts/draftTimes'
import { createAgenda, type Due, earliest } from '../due'
import type { Invitation, Invitations } from '../invitations'
import { join } from '../joining'
import { LeagueRuleError } from '../LeagueRuleError'
import { manages } from '../membership'
import { TEAM_NAMES } from '../plans'
import { isManaged, managedTeams } from '../turnout'
import type { League } from '../types'
import type { Applications } from './applications'
import type { Crowd } from './crowd'
import { APPLICANTS_NOTES } from './leagueNames'

interface World {
  readonly applications: Pick<Applications, 'all' | 'apply'>
  readonly crowd: Crowd
  readonly invitations: Pick<Invitations, 'accept' | 'placesForOthers' | 'toManagers'>
  readonly leagues: readonly League[]
  readonly seed: number
}

/** In ms: a league that couldn't draft gets its last fans this long before the draft. */
const LAST_CALL = 10 * MINUTE

const asksForApplications = ({ settings }: League) => settings.publishType === 'private'

const isMember = ({ teams }: League, { userId }: Person) =>
  teams.some((team) => manages(team, userId))

/**
 * Invented managers who come to the leagues that users have opened to fans. They join at once, or
 * apply if the league asks for that.
 */
export const createFans = (world: World) => {
  const { applications, crowd, invitations, leagues, seed } = world
  const { next: nextAnswer, plan } = createAgenda()

  const applicationsTo = (league: League) =>
    applications.all().filter((one) => one.league === league && one.answer === null)

  const applicants = (league: League) =>
    applicationsTo(league)
      .map(({ person }) => person)
      .filter((person) => !isMember(league, person) && !(person.userId in league.removals))

  /** The number of places for fans. Those of invited friends stay free. */
  const placesFor = (league: League) =>
    invitations.placesForOthers(league) -
    (asksForApplications(league) ? applicants(league).length : 0)

  /** Whether the league can only draft if fans take the places of friends who haven't come. */
  const isStuck = (league: League) =>
    !asksForApplications(league) &&
    managedTeams(league).length < league.maxTeams &&
    lackOf(league) !== undefined

  /** One or two fans come a day. The last places fill in the 24 hours before the draft. */
  const nextVisit = ({ draftAt, id }: League, since: number, places: number) => {
    const random = createRandom(seed, 'fan', id, since)
    const share = 0.5 + random.next() / 2
    const usual = since + share * DAY
    if (draftAt === null || usual < draftAt - DAY) return usual
    const from = Math.max(since, draftAt - DAY)
    const time = draftAt - ROOM_OPENS_BEFORE - from
    return places > 0 && time > 0 ? from + (time / places) * share : draftAt - LAST_CALL
  }

  /** The league's rules can still refuse a fan. An invitation has ended then, too. */
  const enter = (league: League, person: Person, at: number, invitation?: Invitation) => {
    const kept = new Set(invitations.toManagers(league.id).map(({ teamId }) => teamId))
    const free = [...openPlaces(league), ...league.teams.filter((team) => !isManaged(team))]
    const names = createRandom(seed, 'name for', league.id, person.userId).shuffle(TEAM_NAMES)
    const choice = {
      invitation,
      teamId: free.find(({ id }) => !kept.has(id))?.id,
      teamName: names.find((name) => league.teams.every((team) => team.name !== name)),
    }
    invitations.accept(league.id, person, invitation)
    try {
      const team = join(league, { isWinner: true, person }, choice)
      team.joinedAt = { ...team.joinedAt, [person.userId]: at }
    } catch (error) {
      if (!(error instanceof LeagueRuleError)) throw error
    }
  }

  const visit = (league: League, at: number) => {
    const random = createRandom(seed, 'visitor', league.id, at)
    const known = new Set([
      ...Object.keys(league.removals),
      ...applicants(league).map(({ userId }) => userId),
      ...league.teams.flatMap((team) => [team.ownerUserId, ...team.coManagerUserIds]),
    ])
    const userId = crowd.some(random, known.size + 1).find((id) => !known.has(id))
    const person = crowd.person(userId ?? '')
    if (!person) return
    if (asksForApplications(league)) {
      const notes = createRandom(seed, 'notes to', league.id).shuffle(APPLICANTS_NOTES)
      const note = notes[applicationsTo(league).length % notes.length] ?? ''
      applications.apply(league, { isWinner: true, person }, note)
    } else enter(league, person, at)
  }

  const visitIn = (league: League): Due[] => {
    const { draftAt, fansSince, removals } = league
    if (!fansSince) return []
    // The place of a removed manager stays free for a while, so that the founder can invite a friend.
    const since = Math.max(fansSince, ...Object.values(removals))
    const places = placesFor(league)
    const at = Math.max(since + MINUTE, nextVisit(league, since, places))
    const isLastCall = draftAt !== null && at >= draftAt - LAST_CALL
    const happen = () => {
      league.fansSince = at
      if (places > 0 || (isLastCall && isStuck(league))) visit(league, at)
    }
    return [{ at, happen }]
  }

  return {
    find: crowd.find,
    /** A fan whom the commissioner invites joins within a minute, if there is still a place. */
    answer: (league: League, invitation: Invitation) => {
      const person = crowd.find(invitation.email)
      if (!person) return
      const wait = 0.4 + createRandom(seed, 'answer to', invitation.code).next() * 0.5
      const at = invitation.sentAt + wait * MINUTE
      plan({ at, happen: () => enter(league, person, at, invitation) })
    },
    next: () => earliest([nextAnswer() ?? [], leagues.flatMap(visitIn)].flat()),
  }
}

export type Fans = ReturnType<typeof createFans>
