/*
 * Turns the commands of one draft's devices into moves on a single shared draft state. That state
 * is handed to the run, the move checks and the frame builders, so a command is judged by the same
 * picks that the devices are shown. Pick and nomination commands drop repeats, check the move and
 * only then pass it to the run. Work that is due later isn't started here: the arrivals, the
 * agenda and the run each offer theirs, and `next` reports the earliest. Entering, leaving and
 * autopick changes all end by planning the automatic move again.
 */
import { createAgenda, type Due, earliest } from '../leagues/due'
import { LeagueRuleError } from '../leagues/LeagueRuleError'
import type { League } from '../leagues/types'
import type { Random } from '../season/random'
import { awaitManagers } from './arrivals'
import { isClock, LONGEST_CLOCK, SHORTEST_CLOCK } from './clocks'
import { createCountdown } from './countdown'
import { createDelays } from './delays'
import type { DraftState } from './draftState'
import { clockFrame, historyFrames } from './frames'
import { runDraft } from './liveDraft'
import {
  availablePlayer,
  checkOffer,
  chosenPlayer,
  isRepeated,
  isRepeatedOffer,
} from './moveChecks'
import { type Picks, withoutLast } from './picks'
import type { DraftPlan } from './plan'
import type { createResults } from './results'
import { isOnline, type Seats, type Visitor } from './seats'
import { createSmallTalk } from './smallTalk'

const LONGEST_MESSAGE = 500

interface RoomOptions {
  readonly league: League
  readonly plan: DraftPlan
  readonly kept: Picks
  readonly seats: Seats
  readonly random: Random
  readonly now: () => number
  /** How many times faster than in real life the draft runs. */
  readonly pace: () => number
  readonly results: ReturnType<typeof createResults>
}

/** The room of one draft, open before it begins and for a while after it ends. */
export const openRoom = (options: RoomOptions) => {
  const { kept, league, now, pace, plan, random, results, seats } = options
  const delay = createDelays(random, pace)
  const arrivals = awaitManagers(league, seats, random, delay)
  const agenda = createAgenda()
  const smallTalk = createSmallTalk({ delay, plan: agenda.plan, random, seats })
  const countdown = createCountdown(league, now, pace)
  // Starts as waiting even when `kept` already holds picks. The run and the checks get this very
  // object, so replacing it instead of changing its fields would separate them.
  const draft: DraftState = {
    ...{ countdown, league, plan, seats },
    phase: 'waiting',
    picks: kept,
    nomination: undefined,
    undone: [],
  }
  // Remembered for `hasCurrentRules`, which compares with ===. A replaced object counts as a
  // change even if its contents are equal.
  const { scoring, settings, slots } = league
  const run = runDraft(draft, { delay, finish: results.finish, now, random, smallTalk })

  /** Ends an autopick that the manager didn't choose. Called with each of their commands. */
  const endAbsence = (teamId: string) => {
    if (seats.of(teamId).autopick !== 'missed') return
    seats.setAutopick(teamId, 'off')
    // Whether a seat moves automatically depends on its autopick and its devices, so a plan made
    // before either changed may be out of date.
    run.planAutomaticMove(now())
  }

  return {
    league,
    plan,
    seats,
    // A function, as are `picks` and `nomination`, because a value copied here would stay at what
    // it was when the room opened.
    phase: () => draft.phase,
    /** False once the commissioner has changed the rules by which the room was opened. */
    hasCurrentRules: () =>
      league.scoring === scoring && league.settings === settings && league.slots === slots,
    picks: () => draft.picks,
    nomination: () => draft.nomination,
    /** Undefined until the draft is over. */
    closesAt: () => (draft.phase === 'over' ? countdown.end() : undefined),
    begin: run.begin,
    // A source with nothing due gives [], which `flat` removes, so `earliest` gets only real dues.
    next: (): Due | undefined =>
      earliest([...arrivals(), agenda.next() ?? [], run.next() ?? []].flat()),

    enter: (teamId: string, visitor: Visitor) => {
      const seat = seats.of(teamId)
      // Has to be read before the device is added. When a team's second device enters, this is
      // true and nobody is told again that the team is online.
      const wasOnline = isOnline(seat)
      // Comes before the device is added, so the others hear that autopick is off while the
      // newcomer starts with the history.
      endAbsence(teamId)
      seat.visitors.add(visitor)
      for (const frame of historyFrames(draft, seat, now())) visitor.send(frame)
      visitor.send({ op: 'time', value: now() })
      if (draft.phase === 'running') {
        visitor.send(clockFrame(draft, now()))
        run.sendAutopick(seat)
      }
      if (!wasOnline) seats.sendToAll({ op: 'team_online', team: teamId, value: true })
      run.planAutomaticMove(now())
    },
    endAbsence,
    leave: (teamId: string, visitor: Visitor) => {
      const seat = seats.of(teamId)
      // Compared with the state after the removal, so the pause is limited only when this device
      // was the last of any commissioner. One who closes a phone but keeps a laptop connected
      // changes nothing.
      const hadCommissioner = seats.hasCommissioner()
      seat.visitors.delete(visitor)
      if (hadCommissioner && !seats.hasCommissioner()) run.limitPause()
      if (!isOnline(seat)) seats.sendToAll({ op: 'team_online', team: teamId, value: false })
      run.planAutomaticMove(now())
    },

    pick: (teamId: string, playerId: string, turn = 0) => {
      if (plan.isAuction) {
        throw new LeagueRuleError('auction', 'Nominate a player first, then teams bid.')
      }
      // Asked before `chosenPlayer`, so that a command sent twice ends quietly and isn't judged as
      // a new pick.
      if (isRepeated(draft, playerId, turn)) return
      run.pick(now(), teamId, chosenPlayer(draft, teamId, playerId, turn), null)
    },
    nominate: (teamId: string, playerId: string, turn = 0) => {
      if (!plan.isAuction) {
        throw new LeagueRuleError('noAuction', 'This draft doesn’t have nominations.')
      }
      if (isRepeated(draft, playerId, turn)) return
      run.nominate(now(), teamId, chosenPlayer(draft, teamId, playerId, turn))
    },
    bid: (teamId: string, amount: number, playerId?: string) => {
      // Without a player id an offer can't be recognised as a repeat and goes straight to the
      // check.
      if (playerId && isRepeatedOffer(draft, { amount, teamId }, playerId)) return
      checkOffer(draft, { amount, teamId }, playerId)
      run.bid(now(), { amount, teamId })
    },
    changeQueue: (teamId: string, playerId: string, rank: number) => {
      // A negative rank removes the player, which has to work for drafted ones too, so only adding
      // or moving needs an available player.
      if (rank >= 0) availablePlayer(draft, playerId)
      seats.changeQueue(teamId, playerId, rank)
      run.sendAutopick(seats.of(teamId))
    },
    setAutopick: (teamId: string, isOn: boolean) => {
      // Switching on turns "missed" into "chosen", which `endAbsence` then leaves alone.
      seats.setAutopick(teamId, isOn ? 'chosen' : 'off')
      run.planAutomaticMove(now())
    },
    /** Called when the team has lost its last manager. */
    vacate: (teamId: string) => {
      seats.vacate(teamId)
      run.planAutomaticMove(now())
    },
    chat: (teamId: string, message: string) => {
      if (message.trim() === '') throw new LeagueRuleError('messageEmpty', 'Write a message first.')
      // Counts UTF-16 units, including spaces at the ends: 500 pass, 501 don't. Many emoji count
      // as two.
      if (message.length > LONGEST_MESSAGE) {
        throw new LeagueRuleError('messageTooLong', `Use at most ${LONGEST_MESSAGE} characters.`)
      }
      seats.chat(teamId, message)
      smallTalk.answer(now(), message, teamId)
    },

    // The functions below are only for the league's commissioner.
    pause: (isPaused: boolean) => {
      if (draft.phase !== 'running') {
        throw new LeagueRuleError('notDrafting', 'The draft isn’t running right now.')
      }
      // Repeating the current state does nothing, so a second tap on pause doesn't reach the run.
      if (isPaused !== countdown.isPaused()) run.pause(isPaused)
    },
    setDuration: (clock: string, seconds: number) => {
      // Written as a negated range so that NaN, for which both comparisons are false, is refused
      // as well.
      if (!isClock(clock) || !(seconds >= SHORTEST_CLOCK && seconds <= LONGEST_CLOCK)) {
        const message = `Choose a time from ${SHORTEST_CLOCK} to ${LONGEST_CLOCK} seconds.`
        throw new LeagueRuleError('duration', message)
      }
      countdown.seconds[clock] = seconds
      seats.sendToAll({ op: 'set_duration', type: clock, value: seconds })
    },
    undo: () => {
      const { nomination, phase, picks } = draft
      // An open nomination is undone before any pick. With 12 picks and a nomination, all 12 stay;
      // without one, 11 are left.
      const left = nomination ? picks : withoutLast(picks)
      if (phase === 'waiting' || (!nomination && left.length === picks.length)) {
        throw new LeagueRuleError('nothingToUndo', 'There’s no pick to undo yet.')
      }
      // Comes after the check for something to undo, so a refused undo never reaches the results.
      if (phase === 'over' && !results.reopen()) {
        throw new LeagueRuleError(
          'rostersChanged',
          'A manager has already changed their roster, so the pick can’t be undone.',
        )
      }
      run.goBackTo(left)
    },
  }
}

export type Room = ReturnType<typeof openRoom>
