/*
 * Moves one draft from turn to turn by changing the shared `DraftState` and sending frames to the
 * seats. A turn leads from `startTurn` to `pick`, in a salary-cap draft by way of `nominate` and
 * the bids, and `pick` then starts the next turn. No timer runs here: `next` returns the coming
 * event with its time, and its `happen` carries it out. `begin` has to come first, because `next`
 * gives no move before the phase is 'running'.
 */
import { MINUTE } from '@/util/durations'
import type { Due } from '../leagues/due'
import type { Random } from '../season/random'
import { highestOffer, nominationOf, type Offer, withOffer } from './auction'
import { automaticChoice, autopickFor, nextAutomaticMove } from './automaticMoves'
import type { Delays } from './delays'
import { currentTurn, type DraftState } from './draftState'
import { clockFrame, nominationFrames, offerFrame, pickFrame } from './frames'
import type { Candidate } from './market'
import { type Pick, type Picks, placeFor } from './picks'
import type { Seat } from './seats'
import type { SmallTalk } from './smallTalk'

/** In ms: a paused draft goes on by itself when no commissioner has been there for this long. */
const LONGEST_PAUSE = 15 * MINUTE
/** In ms: the room stays open for users who lost the connection at the last pick. */
const OPEN_AFTER_DRAFT = 15 * MINUTE

interface Options {
  readonly delay: Delays
  /**
   * Receives the picks when no turn is left. It can run again if `goBackTo` reopens a finished
   * draft.
   */
  readonly finish: (picks: Picks, at: number) => void
  readonly now: () => number
  readonly random: Random
  readonly smallTalk: SmallTalk
}

/** Runs a draft turn by turn, until all rosters are full. */
export const runDraft = (draft: DraftState, { delay, finish, now, random, smallTalk }: Options) => {
  const { countdown, plan, seats } = draft
  // Worked out again after each turn, nomination, bid and pause, since each of them changes what
  // the move depends on.
  let automaticMove: ReturnType<typeof nextAutomaticMove>

  const planAutomaticMove = (at: number) => {
    automaticMove = nextAutomaticMove(draft, at, random, delay)
  }

  const sendClock = () => seats.sendToAll(clockFrame(draft, now()))

  /** Tells the team whom autopick would take. */
  const sendAutopick = (seat: Seat) => {
    if (seat.visitors.size === 0 || draft.phase === 'over') return
    const playerId = autopickFor(draft, seat)?.player.id
    seats.sendToTeam(seat.teamId, { op: 'autopick_player', player_id: playerId })
  }

  // Clears the nomination first, as `endCountdown` would take a leftover one for a sale. The
  // countdown has to start before `sendClock`, so that the frame shows the new time.
  const startTurn = (at: number) => {
    draft.nomination = undefined
    if (!currentTurn(draft)) {
      draft.phase = 'over'
      countdown.runUntil(at + OPEN_AFTER_DRAFT)
      finish(draft.picks, at)
      return
    }
    countdown.start(plan.isAuction ? 'nomination' : 'time_per_pick', at)
    sendClock()
    for (const seat of seats.all) sendAutopick(seat)
    planAutomaticMove(at)
  }

  // Both checks come before the first change, so an error leaves the draft as it was. `price` is
  // null outside salary-cap drafts.
  const pick = (at: number, teamId: string, { player }: Candidate, price: number | null) => {
    const turn = currentTurn(draft)
    const slotId = placeFor(plan, draft.picks, teamId, player)
    if (!turn || !slotId) throw new Error(`Team ${teamId} can't take player ${player.id}`)
    const result = { isKept: false, pickedTeamId: teamId, playerId: player.id, price, slotId }
    // In a salary-cap draft, `teamId` from the turn is the team that nominated, while
    // `pickedTeamId` is the highest bidder.
    const made: Pick = { ...turn, ...result }
    // A new array, because `goBackTo` stores its caller's list, which a push would change too.
    draft.picks = [...draft.picks, made]
    draft.undone = []
    seats.removeFromQueues(player.id)
    seats.sendToAll(pickFrame(made))
    smallTalk.remark(at, player, teamId)
    startTurn(at)
  }

  const nominate = (at: number, teamId: string, candidate: Candidate) => {
    draft.undone = []
    draft.nomination = nominationOf(plan, draft.picks, teamId, candidate)
    countdown.start('bid_initial', at)
    // The player leaves the queues at the nomination, before anyone has bought them; `goBackTo`
    // returns them if it is undone.
    seats.removeFromQueues(candidate.player.id)
    for (const frame of nominationFrames(draft.nomination)) seats.sendToAll(frame)
    sendClock()
    planAutomaticMove(at)
  }

  const bid = (at: number, offer: Offer) => {
    // A bid that comes after the sale finds no nomination and is dropped.
    if (!draft.nomination) return
    draft.nomination = withOffer(draft.nomination, offer)
    countdown.extend(at)
    seats.sendToAll(offerFrame(offer))
    sendClock()
    planAutomaticMove(at)
  }

  const pickAutomatically = (at: number) => {
    const seat = seats.of(currentTurn(draft)?.teamId ?? '')
    const candidate = automaticChoice(draft, seat, random)
    if (plan.isAuction) nominate(at, seat.teamId, candidate)
    else pick(at, seat.teamId, candidate, null)
  }

  const endCountdown = () => {
    // Uses the planned end and not `now()`, so the move keeps its time even if it is carried out
    // late.
    const at = countdown.end()
    if (draft.nomination) {
      const { amount, teamId } = highestOffer(draft.nomination)
      pick(at, teamId, draft.nomination.candidate, amount)
      return
    }
    const { autopick, teamId } = seats.of(currentTurn(draft)?.teamId ?? '')
    // Only 'off' becomes 'missed'; a seat that already has another autopick state keeps it.
    if (autopick === 'off') seats.setAutopick(teamId, 'missed')
    pickAutomatically(at)
  }

  const pause = (isPaused: boolean) => {
    countdown.pause(isPaused)
    seats.sendToAll({ op: 'pause', value: isPaused })
    sendClock()
    planAutomaticMove(now())
  }

  /** Called when the last commissioner leaves: a pause then ends by itself after a while. */
  const limitPause = () => {
    if (!countdown.isPaused()) return
    countdown.pause(true)
    const message = `The commissioner has left. Unless they return, the draft goes on in ${LONGEST_PAUSE / MINUTE} minutes.`
    // The app shows these messages as a notice.
    seats.sendToAll({ op: 'failure', message })
  }

  return {
    ...{ bid, limitPause, nominate, pause, pick, planAutomaticMove, sendAutopick },
    begin: (at: number) => {
      draft.phase = 'running'
      smallTalk.greet(at)
      startTurn(at)
    },
    // A pause comes first: nothing is due while a commissioner is there. Otherwise the earlier
    // event wins, and the countdown wins a tie: with an end at 60,000, a move at 58,000 happens,
    // but one at 60,000 gives way to `endCountdown`.
    next: (): Due | undefined => {
      const [end, pausedAt] = [countdown.end(), countdown.pausedAt()]
      if (pausedAt !== undefined) {
        if (seats.hasCommissioner()) return undefined
        return { at: pausedAt + LONGEST_PAUSE, happen: () => pause(false) }
      }
      if (draft.phase !== 'running') return undefined
      if (!automaticMove || automaticMove.at >= end) return { at: end, happen: endCountdown }
      const { at, offer } = automaticMove
      return { at, happen: () => (offer ? bid(at, offer) : pickAutomatically(at)) }
    },
    /** Continues the draft with these picks. */
    goBackTo: (picks: Picks) => {
      const { nomination } = draft
      // Compares by identity, so `picks` has to hold the very objects of `draft.picks`; copies
      // would count as undone.
      const undone = draft.picks.filter((pick) => !picks.includes(pick))
      const playerIds = nomination
        ? [nomination.candidate.player.id]
        : undone.map(({ playerId }) => playerId)
      const made = nomination ? nominationFrames(nomination) : undone.map(pickFrame)
      draft.undone = [...made, { op: 'undo_pick' }]
      // The draft may already be over, and `next` would then give no more moves.
      draft.phase = 'running'
      draft.picks = picks
      seats.sendToAll({ op: 'undo_pick' })
      for (const playerId of playerIds) seats.returnToQueues(playerId)
      startTurn(now())
    },
  }
}
