import { randomUUID } from 'node:crypto'
import type { SignIn } from '../identity/callers'
import type { Crowd } from '../leagues/directory/crowd'
import { fillUp } from '../leagues/directory/strangers'
import { ROOM_OPENS_BEFORE } from '../leagues/drafts/draftTimes'
import { type Due, earliest } from '../leagues/due'
import type { Invitations } from '../leagues/invitations'
import { manages } from '../leagues/membership'
import type { Scorebook } from '../leagues/scorebook'
import type { League } from '../leagues/types'
import { createRandom } from '../season/random'
import type { Season } from '../season/types'
import { createDraftAverages } from './draftAverages'
import { createInstantDrafts } from './instantDrafts'
import { keepPlayers } from './keepers'
import {
  awaitDate,
  closeLeague,
  postponeDemoDraft,
  postponeDraft,
  remindOfPlaces,
} from './missingManagers'
import { createMockDrafts } from './mockDrafts'
import { planDraft } from './plan'
import { createResults } from './results'
import { openRoom, type Room } from './room'
import { createSeats } from './seats'

/** Admits a user to their league's draft room. */
export interface DraftPass {
  readonly token: string
  readonly leagueId: string
  readonly teamId: string
  readonly userId: string
  /** The sign-in of the device that asked for the pass. */
  readonly signIn: SignIn | undefined
}

interface DraftWorld {
  readonly season: Season
  readonly scorebook: Scorebook
  readonly seed: number
  readonly leagues: League[]
  readonly crowd: Crowd
  readonly inventedUserIds: ReadonlySet<string>
  readonly invitations: Pick<Invitations, 'placesForOthers'>
  readonly countTeams: (userId: string) => number
}

/** In ms: how soon a demo league drafts once a user has entered its room. */
const TIME_TO_GATHER = 60_000

/** All live drafts: those of the leagues and the mock drafts. */
export const createDrafts = (world: DraftWorld) => {
  const { crowd, inventedUserIds, invitations, leagues, scorebook, season, seed } = world
  let pace = 1
  const rooms = new Map<string, Room>()
  const passes = new Map<string, DraftPass>()
  const mocks = createMockDrafts(world, () => pace)
  const averages = createDraftAverages(season, scorebook)

  const find = (leagueId: string) =>
    leagues.find(({ id }) => id === leagueId) ?? mocks.joined().find(({ id }) => id === leagueId)

  /** A room that replaces another one keeps its chat and queues. */
  const open = (league: League, earlier?: Room): Room => {
    const random = createRandom(seed, 'draft', league.id)
    const points = scorebook.projectedSeason(league)
    const places = league.teams.map(({ id }) => id)
    // In a mock draft the user has chosen a place in the order.
    const teamIds = mocks.joined().includes(league) ? places : random.shuffle(places)
    const plan = planDraft(league, season.players, ({ id }) => points.get(id) ?? 0, {
      random,
      teamIds,
    })
    return openRoom({
      results: createResults(season, scorebook, league),
      ...{ league, plan, random },
      kept: keepPlayers(league, plan, random),
      seats: createSeats(league, inventedUserIds, season.now, earlier?.seats),
      now: season.now,
      pace: () => pace,
    })
  }
  /** Ends all passes, so that users who return load the league's new teams first. */
  const close = ({ league }: Room) => {
    rooms.delete(league.id)
    for (const { leagueId, token } of passes.values()) {
      if (leagueId === league.id) passes.delete(token)
    }
  }
  /**
   * Until the draft begins, managers can still join or leave the league, and its commissioner can
   * change the rules.
   */
  const isOutdated = ({ hasCurrentRules, league: { teams }, phase, plan: { teamIds } }: Room) =>
    phase() === 'waiting' &&
    !(
      hasCurrentRules() &&
      teams.length === teamIds.length &&
      teams.every(({ id }) => teamIds.includes(id))
    )

  const roomOf = (league: League): Room => {
    const held = rooms.get(league.id)
    if (held && !isOutdated(held)) return held
    if (held) close(held)
    const room = open(league, held)
    rooms.set(league.id, room)
    return room
  }
  /** A room closes when its last visitor has left, but not before `closesAt`. */
  const tidy = ({ closesAt, league, seats }: Room) => {
    if (season.now() < (closesAt() ?? Infinity) || seats.hasVisitors()) return
    rooms.delete(league.id)
    mocks.forget(league.id)
  }

  /** In a demo league, the first visitor starts the countdown to the draft. */
  const roomFor = (league: League): Room => {
    const room = roomOf(league)
    const isIdle = room.phase() === 'waiting' && !room.seats.hasVisitors()
    if (league.isAlwaysDrafting && league.draftAt !== null && isIdle) {
      league.draftAt = Math.round(season.now() + TIME_TO_GATHER / pace)
    }
    return room
  }

  const begin = (league: League, at: number) => {
    if (league.isAlwaysDrafting && !roomOf(league).seats.hasVisitors()) {
      postponeDemoDraft(season, league)
      return
    }
    const lack = closeLeague(league)
    if (!lack) {
      roomOf(league).begin(at)
      return
    }
    postponeDraft(season, league, lack)
    const room = rooms.get(league.id)
    if (room) close(room)
  }
  const dueIn = (league: League): Due[] => {
    const { draftAt, isDrafted, maxTeams, ownerUserId, settings, teams } = league
    if (isDrafted) return []
    if (draftAt === null || settings.draftType === 'offline') return awaitDate(season, league)
    const hasBegun = rooms.has(league.id) && rooms.get(league.id)?.phase() !== 'waiting'
    if (hasBegun) return []
    const isLive = settings.draftType === 'live'
    if (ownerUserId === null && teams.length < maxTeams) {
      // Invented managers take the open places of leagues without a commissioner.
      const at = isLive ? draftAt - ROOM_OPENS_BEFORE : draftAt
      const happen = () => fillUp(league, crowd, createRandom(seed, 'late arrivals', league.id))
      return [{ at, happen }]
    }
    // An automatic draft needs no room: `createAutoDrafts` holds it.
    const draft = isLive ? [{ at: draftAt, happen: () => begin(league, draftAt) }] : []
    return [...remindOfPlaces(season, league, invitations), ...draft]
  }
  /** Drafts don't affect other leagues, so each one catches up with the clock in one go. */
  const play = (room: Room) => {
    for (;;) {
      const due = room.next()
      if (!due || due.at > season.now()) break
      due.happen()
    }
    tidy(room)
  }
  const dueInRoom = (room: Room): Due[] => {
    const { league } = room
    // The draft may have moved to another day, or the league may have been deleted.
    const isOff = room.phase() === 'waiting' && find(league.id)?.phase !== 'draft'
    if (isOff) return [{ at: season.now(), happen: () => close(room) }]
    if (isOutdated(room)) return [{ at: season.now(), happen: () => roomOf(league) }]
    const at = room.next()?.at ?? (room.seats.hasVisitors() ? undefined : room.closesAt())
    return at === undefined ? [] : [{ at, happen: () => play(room) }]
  }

  /**
   * False once the room has closed, or the user has lost the team or been signed out, which can happen
   * any time.
   */
  const isValid = ({ leagueId, signIn, teamId, token, userId }: DraftPass) =>
    passes.has(token) &&
    !signIn?.hasEnded() &&
    Boolean(find(leagueId)?.teams.some((team) => team.id === teamId && manages(team, userId)))

  return {
    averages,
    mocks,
    instant: createInstantDrafts(world, () => pace),
    /** How many times faster than in real life drafts run, for tests and demonstrations. */
    setPace: (next: number) => {
      pace = next
    },
    find,
    room: (leagueId: string) => rooms.get(leagueId),
    /** Gives a user with a team in the league a pass to its draft room. It ends with their sign-in. */
    admit: (league: League, teamId: string, userId: string, signIn?: SignIn) => {
      const held = [...passes.values()].find(
        (pass) =>
          pass.leagueId === league.id &&
          pass.teamId === teamId &&
          pass.userId === userId &&
          pass.signIn?.id === signIn?.id,
      )
      const pass = held ?? { leagueId: league.id, signIn, teamId, token: randomUUID(), userId }
      passes.set(pass.token, pass)
      return { pass, room: roomFor(league) }
    },
    isValid,
    /** The pass and its room; undefined if the pass isn't valid or the room is closed. */
    enter: (token: string) => {
      const pass = passes.get(token)
      const league = pass && isValid(pass) ? find(pass.leagueId) : undefined
      const isOpen = league && (rooms.has(league.id) || league.phase === 'draft')
      return pass && isOpen ? { pass, room: roomFor(league) } : undefined
    },
    /** Called when the team has lost its last manager. */
    vacate: (leagueId: string, teamId: string) => rooms.get(leagueId)?.vacate(teamId),
    tidy,
    next: (): Due | undefined =>
      earliest([
        ...[...leagues, ...mocks.joined()].flatMap(dueIn),
        ...[...rooms.values()].flatMap(dueInRoom),
      ]),
  }
}

export type Drafts = ReturnType<typeof createDrafts>
