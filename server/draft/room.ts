import { createAgenda, type Due, earliest } from '../leagues/due'
import { LeagueRuleError } from '../leagues/LeagueRuleError'
import type { League } from '../leagues/types'
import type { Random } from '../season/random'
import { awaitManagers } from './arrivals'
import {
  highestOffer,
  type Nomination,
  nextOffer,
  nominate,
  type Offer,
  objection,
  withOffer,
} from './auction'
import { clocksOf, isClock, LONGEST_CLOCK, SHORTEST_CLOCK } from './clocks'
import { historyFrames, nominationFrames, offerFrame, pickFrame } from './frames'
import { createHabits } from './habits'
import type { Candidate } from './market'
import { nextTurn, type Picks, placeFor, turnAfter, withoutLast } from './picks'
import type { DraftPlan } from './plan'
import { type Frame, isOnline, isPlayed, type Seat, type Seats, type Visitor } from './seats'
import { createSmallTalk } from './smallTalk'
import { wantedBy } from './wishes'

/** In ms: a paused draft goes on by itself after this, in case the commissioner has left. */
const LONGEST_PAUSE = 15 * 60_000
/** In ms: the room stays open for users who lost the connection at the last pick. */
const OPEN_AFTER_DRAFT = 15 * 60_000
const LONGEST_MESSAGE = 500

interface World {
  readonly league: League
  readonly plan: DraftPlan
  readonly kept: Picks
  readonly seats: Seats
  readonly random: Random
  readonly now: () => number
  /** How many times faster than in real life the draft runs. */
  readonly pace: () => number
  readonly finish: (picks: Picks, at: number) => void
  /**
   * Empties the rosters. Returns false, and changes nothing, if one has changed since the draft.
   */
  readonly reopen: () => boolean
}

const refuse = (id: string, message: string) => new LeagueRuleError(id, message)

/** The room of one draft, open before it begins and for a while after it ends. */
export const openRoom = (world: World) => {
  const { league, now, pace, plan, random, seats } = world
  const clocks = clocksOf(league)
  const agenda = createAgenda()
  const habit = createHabits(random, pace)
  const arrivals = awaitManagers(league, seats, random, habit)
  let phase: 'over' | 'running' | 'waiting' = 'waiting'
  let picks = world.kept
  let nomination: Nomination | undefined
  let pausedAt: number | undefined
  /** When the current turn or the bidding ends; after the last pick, when the room closes. */
  let deadline = 0
  /** The next automatic pick or offer. */
  let intention: Due | undefined

  const lasting = (clock: keyof typeof clocks) => (clocks[clock] * 1000) / pace()
  const talk = createSmallTalk({ delay: () => habit('talk'), plan: agenda.plan, random, seats })

  const turn = () => (phase === 'running' ? nextTurn(plan, picks) : undefined)
  const turnTime = () => lasting(plan.isAuction ? 'nomination' : 'time_per_pick')
  /** After a pause, a turn gets its full time again, and bidding the time that follows an offer. */
  const endsAt = () => {
    if (pausedAt === undefined) return Math.round(deadline)
    return Math.round(now() + (nomination ? lasting('bid_reset') : turnTime()))
  }

  const clockFrame = (): Frame => {
    const times = { current_time: now(), pick_time: endsAt() }
    if (nomination) return { op: 'time_for_bids', ...times }
    const current = turn()
    const next = current && turnAfter(plan, picks, current)
    const teams = { current_team: current?.teamId ?? '', next_team: next?.teamId ?? '' }
    return { op: 'time_for_pick', ...times, ...teams }
  }

  /**
   * The player whom the server would pick for the team: the first in its queue who fits the roster,
   * else the best one.
   */
  const choiceFor = ({ queue, teamId }: Seat): Candidate | undefined =>
    queue
      .flatMap((playerId) => plan.candidate(playerId) ?? [])
      .find(({ player }) => placeFor(plan, picks, teamId, player)) ??
    wantedBy(plan, picks, teamId)[0]

  const tellChoice = (seat: Seat) => {
    if (seat.visitors.size === 0 || phase === 'over') return
    const playerId = choiceFor(seat)?.player.id
    seats.tellTeam(seat.teamId, { op: 'autopick_player', player_id: playerId })
  }

  const startTurn = (at: number) => {
    nomination = undefined
    intention = undefined
    if (!turn()) {
      phase = 'over'
      deadline = at + OPEN_AFTER_DRAFT
      world.finish(picks, at)
      return
    }
    deadline = at + turnTime()
    seats.tell(clockFrame())
    for (const seat of seats.all) tellChoice(seat)
    think(at)
  }

  const take = (at: number, teamId: string, { player }: Candidate, price: number | null) => {
    const current = turn()
    const slotId = placeFor(plan, picks, teamId, player)
    if (!current || !slotId) throw new Error(`Team ${teamId} can't take player ${player.id}`)
    const made = { isKept: false, pickedTeamId: teamId, playerId: player.id, price, slotId }
    const pick = { ...current, ...made }
    picks = [...picks, pick]
    seats.forget(player.id)
    seats.tell(pickFrame(pick))
    talk.remark(at, player, teamId)
    startTurn(at)
  }

  const putUp = (at: number, teamId: string, candidate: Candidate) => {
    nomination = nominate(plan, picks, teamId, candidate)
    deadline = at + lasting('bid_initial')
    seats.forget(candidate.player.id)
    for (const frame of [...nominationFrames(nomination), clockFrame()]) seats.tell(frame)
    think(at)
  }

  const raise = (at: number, offer: Offer) => {
    if (!nomination) return
    nomination = withOffer(nomination, offer)
    deadline = Math.max(deadline, at + lasting('bid_reset'))
    for (const frame of [offerFrame(offer), clockFrame()]) seats.tell(frame)
    think(at)
  }

  const actFor = (at: number, seat: Seat) => {
    const { autopick, isInvented, teamId } = seat
    // Invented managers pick one of the best players at random.
    const choice =
      isInvented && autopick === 'off'
        ? random.pickWeighted(wantedBy(plan, picks, teamId).slice(0, 5), ({ rank }) => 1 / rank)
        : choiceFor(seat)
    if (!choice) throw new Error(`Nobody is left for team ${teamId}`)
    if (plan.isAuction) putUp(at, teamId, choice)
    else take(at, teamId, choice, null)
  }

  /** Plans the next automatic pick or offer. */
  const think = (from: number) => {
    intention = undefined
    if (pausedAt !== undefined || phase !== 'running') return
    if (nomination) {
      const offer = nextOffer(nomination, (teamId) => isPlayed(seats.of(teamId)), random)
      const at = from + habit('offer')
      if (offer) intention = { at, happen: () => raise(at, offer) }
      return
    }
    const seat = seats.of(turn()?.teamId ?? '')
    if (!isPlayed(seat)) return
    const at = from + habit(seat.autopick === 'off' ? 'pick' : 'autopick')
    intention = { at, happen: () => actFor(at, seat) }
  }

  const timeUp = () => {
    if (nomination) {
      const { amount, teamId } = highestOffer(nomination)
      take(deadline, teamId, nomination.candidate, amount)
      return
    }
    const seat = seats.of(turn()?.teamId ?? '')
    seats.setAutopick(seat.teamId, 'missed')
    actFor(deadline, seat)
  }

  const pause = (isPaused: boolean) => {
    if (phase !== 'running') throw refuse('notDrafting', 'The draft isn’t running right now.')
    if (isPaused === (pausedAt !== undefined)) return
    deadline = endsAt()
    pausedAt = isPaused ? now() : undefined
    seats.tell({ op: 'pause', value: isPaused })
    seats.tell(clockFrame())
    think(now())
  }

  const refusePaused = () => {
    if (pausedAt !== undefined) throw refuse('paused', 'The draft is paused.')
  }
  const available = (playerId: string): Candidate => {
    const candidate = plan.candidate(playerId)
    if (candidate && !picks.some((pick) => pick.playerId === playerId)) return candidate
    throw refuse('playerTaken', 'This player isn’t available anymore.')
  }
  const refuseWithoutPlace = (teamId: string, { player }: Candidate) => {
    if (placeFor(plan, picks, teamId, player)) return
    throw refuse('noPlace', `Your roster has no room for another ${player.position}.`)
  }
  /** Checks that the team can pick or nominate the player now. */
  const chosenBy = (teamId: string, playerId: string) => {
    refusePaused()
    if (nomination || turn()?.teamId !== teamId)
      throw refuse('notYourTurn', 'It’s not your turn yet.')
    const candidate = available(playerId)
    refuseWithoutPlace(teamId, candidate)
    return candidate
  }

  return {
    league,
    plan,
    seats,
    phase: () => phase,
    picks: () => picks,
    nomination: () => nomination,
    /** Undefined until the draft is over. */
    closesAt: () => (phase === 'over' ? deadline : undefined),
    begin: (at: number) => {
      phase = 'running'
      talk.greet(at)
      startTurn(at)
    },
    next: (): Due | undefined => {
      const dues = [...arrivals(), agenda.next() ?? []].flat()
      if (pausedAt !== undefined) {
        dues.push({ at: pausedAt + LONGEST_PAUSE, happen: () => pause(false) })
      } else if (phase === 'running') {
        const isInTime = intention && intention.at < deadline
        dues.push(isInTime && intention ? intention : { at: deadline, happen: timeUp })
      }
      return earliest(dues)
    },

    enter: (teamId: string, visitor: Visitor) => {
      const seat = seats.of(teamId)
      const wasOnline = isOnline(seat)
      if (seat.autopick === 'missed') seats.setAutopick(teamId, 'off')
      seat.visitors.add(visitor)
      const said = seats.said()
      const told = { clocks, league, nomination, picks, plan, said, seats: seats.all }
      const startTime = phase === 'waiting' ? (league.draftAt ?? now()) : endsAt()
      const moment = { isPaused: pausedAt !== undefined, isStarted: phase !== 'waiting', startTime }
      for (const frame of historyFrames(seat, { ...told, ...moment })) visitor.send(frame)
      visitor.send({ op: 'time', value: now() })
      if (phase === 'running') {
        visitor.send(clockFrame())
        tellChoice(seat)
      }
      if (!wasOnline) seats.tell({ op: 'team_online', team: teamId, value: true })
      think(now())
    },
    leave: (teamId: string, visitor: Visitor) => {
      const seat = seats.of(teamId)
      seat.visitors.delete(visitor)
      if (!isOnline(seat)) seats.tell({ op: 'team_online', team: teamId, value: false })
      think(now())
    },

    pick: (teamId: string, playerId: string) => {
      if (plan.isAuction) throw refuse('auction', 'Nominate a player first, then teams bid.')
      take(now(), teamId, chosenBy(teamId, playerId), null)
    },
    nominate: (teamId: string, playerId: string) => {
      if (!plan.isAuction) throw refuse('noAuction', 'This draft doesn’t have nominations.')
      putUp(now(), teamId, chosenBy(teamId, playerId))
    },
    bid: (teamId: string, amount: number) => {
      refusePaused()
      if (!nomination) throw refuse('nobodyNominated', 'There’s no player to bid on right now.')
      refuseWithoutPlace(teamId, nomination.candidate)
      const reason = objection(plan, picks, nomination, { amount, teamId })
      if (reason) throw refuse('offer', reason)
      raise(now(), { amount, teamId })
    },
    changeQueue: (teamId: string, playerId: string, rank: number) => {
      if (rank >= 0) available(playerId)
      seats.changeQueue(teamId, playerId, rank)
      tellChoice(seats.of(teamId))
    },
    setAutopick: (teamId: string, isOn: boolean) => {
      seats.setAutopick(teamId, isOn ? 'chosen' : 'off')
      think(now())
    },
    chat: (teamId: string, message: string) => {
      if (message.trim() === '') throw refuse('messageEmpty', 'Write a message first.')
      if (message.length > LONGEST_MESSAGE) {
        throw refuse('messageTooLong', `Use at most ${LONGEST_MESSAGE} characters.`)
      }
      seats.say(teamId, message)
      talk.answer(now(), message, teamId)
    },

    // The functions below are only for the league's commissioner.
    pause,
    setDuration: (type: string, value: number) => {
      if (!isClock(type) || !(value >= SHORTEST_CLOCK && value <= LONGEST_CLOCK)) {
        throw refuse(
          'duration',
          `Choose a time from ${SHORTEST_CLOCK} to ${LONGEST_CLOCK} seconds.`,
        )
      }
      clocks[type] = value
      seats.tell({ op: 'set_duration', type, value })
    },
    undo: () => {
      const left = nomination ? picks : withoutLast(picks)
      if (phase === 'waiting' || (!nomination && left.length === picks.length)) {
        throw refuse('nothingToUndo', 'There’s no pick to undo yet.')
      }
      if (phase === 'over' && !world.reopen()) {
        throw refuse(
          'rostersChanged',
          'A manager has already changed their roster, so the pick can’t be undone.',
        )
      }
      phase = 'running'
      picks = left
      seats.tell({ op: 'undo_pick' })
      startTurn(now())
    },
  }
}

export type Room = ReturnType<typeof openRoom>
