/*
 * Keeps the requests of users to join leagues and answers them on behalf of invented
 * commissioners. `apply` records a request and plans its answer on an agenda, whose `next` is
 * handed out so that due answers can be carried out from outside. Only then does `judge` decide,
 * and an accepted user gets a team and a welcome in the feed. What a user sees as pending is
 * worked out afresh from the list at each call.
 */
import { MINUTE, WEEK } from '@/util/durations'
import { createRandom } from '../../season/random'
import type { Person, Season } from '../../season/types'
import { draftLine } from '../drafts/draftTimes'
import { createAgenda } from '../due'
import { addNews } from '../feed'
import { checkEntry, giveTeam, MOST_TEAMS, type Newcomer } from '../joining'
import { LeagueRuleError } from '../LeagueRuleError'
import { manages } from '../membership'
import { managedTeams } from '../turnout'
import type { League } from '../types'
import type { PublishedLeague } from './publishedLeagues'

/** A user's request to join a league, and the commissioner's answer. */
export interface Application {
  readonly id: string
  readonly league: League
  readonly person: Person
  readonly note: string
  readonly sentAt: number
  answer: 'accepted' | 'full' | 'refused' | null
  /** What the acceptance says about the league's draft; "" until there is an answer. */
  draftLine: string
}

interface Circle {
  readonly season: Season
  readonly seed: number
  /** Leagues that have closed are no longer in this list. */
  readonly leagues: readonly League[]
  /** Only these commissioners answer applications. */
  readonly inventedUserIds: ReadonlySet<string>
  readonly welcomes: (leagueId: string) => PublishedLeague['welcomes']
  readonly countTeams: (userId: string) => number
}

const REFUSALS = 0.15

/**
 * Counted from the sending of the application, not from its answer.
 */
const REFUSAL_SHOWN_FOR = WEEK

/**
 * Teams that `managedTeams` leaves out don't fill a league: with `maxTeams` 10 and nine managed
 * teams it is still open.
 */
const isClosed = (league: League) =>
  league.isDrafted || managedTeams(league).length === league.maxTeams

export const createApplications = (circle: Circle) => {
  const { countTeams, inventedUserIds, leagues, season, seed, welcomes } = circle
  // Entries are marked but never taken out, since the next id comes from the length and planned
  // answers still refer to them.
  const applications: Application[] = []
  const { next, plan } = createAgenda()

  // Runs when the answer is due, as the league may have filled up since the application.
  // Membership is checked first, so that somebody who got in another way isn't told that the
  // league is full.
  const judge = ({ league, person }: Application) => {
    const random = createRandom(seed, 'application', league.id, person.userId)
    const isIn = league.teams.some((team) => manages(team, person.userId))
    if (isIn) return 'accepted'
    if (isClosed(league)) return 'full'
    // A league for which `welcomes` gives nothing counts as 'some', where about 15 in 100 are
    // turned down.
    const isWelcome = {
      everybody: true,
      nobody: false,
      some: !random.chance(REFUSALS),
    }[welcomes(league.id) ?? 'some']
    return isWelcome && countTeams(person.userId) < MOST_TEAMS ? 'accepted' : 'refused'
  }

  const answer = (application: Application, at: number) => {
    const { league, person } = application
    // A withdrawal leaves the planned answer on the agenda. It still comes up here, and mustn't
    // overturn the refusal.
    if (application.answer) return
    application.answer = judge(application)
    application.draftLine = draftLine(league)
    if (application.answer !== 'accepted') return
    // The user may have joined since applying, and would otherwise get a second team.
    if (!league.teams.some((team) => manages(team, person.userId))) giveTeam(league, person)
    const writer = league.teams.find(({ ownerUserId }) => ownerUserId === league.ownerUserId)
    const [firstName] = person.name.split(' ')
    addNews(league, {
      kind: 'message',
      at,
      week: season.weekAt(at),
      userId: league.ownerUserId,
      teamId: writer?.id ?? null,
      body: `Everyone, say hello to ${firstName}, our new manager!`,
    })
  }

  return {
    apply: (league: League, newcomer: Newcomer, note: string) => {
      checkEntry(league, newcomer)
      if (isClosed(league)) {
        throw new LeagueRuleError('LEAGUE_FULL', 'This league is full.')
      }
      const { person } = newcomer
      // Only an unanswered application blocks another one, so a user who was refused can try
      // again.
      const isWaiting = applications.some(
        (one) => one.league === league && one.person === person && one.answer === null,
      )
      if (isWaiting) {
        throw new LeagueRuleError(
          'alreadyApplied',
          'You’ve already applied. The commissioner will get back to you.',
        )
      }
      const sentAt = season.now()
      const id = String(applications.length + 1)
      const application: Application = {
        answer: null,
        draftLine: '',
        id,
        league,
        note,
        person,
        sentAt,
      }
      applications.push(application)
      // Applications to other commissioners are recorded too, but no answer is planned for them.
      if (!inventedUserIds.has(league.ownerUserId ?? '')) return
      const random = createRandom(seed, 'answer to', league.id, person.userId)
      // Between 0.4 and 0.9 minutes after sending: a draw of 0.5 gives 0.65 minutes, or 39
      // seconds.
      const at = sentAt + Math.round((0.4 + random.next() * 0.5) * MINUTE)
      plan({ at, happen: () => answer(application, at) })
    },
    /** Takes back the user's applications that nobody has answered. */
    withdraw: (userId: string) => {
      const isOpen = ({ answer, person }: Application) =>
        answer === null && person.userId === userId
      for (const one of applications.filter(isOpen)) one.answer = 'refused'
    },
    all: (): readonly Application[] => applications,
    /** The user's latest application to each league that hasn't let them in. */
    pendingOf: (userId: string) => {
      const own = applications.filter(({ person }) => person.userId === userId)
      // Applications are in the order of sending and a later one replaces an earlier one under the
      // same key, so after a refusal and a new attempt only the attempt counts.
      const latest = new Map(own.map((one) => [one.league.id, one]))
      return [...latest.values()].filter(({ answer, league, sentAt }) => {
        const isIn = league.teams.some((team) => manages(team, userId))
        if (isIn || !leagues.includes(league)) return false
        // An answered application disappears a week after it was sent, an open one as soon as the
        // league has drafted.
        return answer ? season.now() - sentAt < REFUSAL_SHOWN_FOR : !league.isDrafted
      })
    },
    next,
  }
}

export type Applications = ReturnType<typeof createApplications>
