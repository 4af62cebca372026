import type { Random } from '../season/random'
import { nextOffer, type Offer } from './auction'
import type { Delays } from './delays'
import { currentTurn, type DraftState } from './draftState'
import type { Candidate } from './market'
import { placeFor } from './picks'
import { isAutomatic, type Seat } from './seats'
import { wantedBy } from './wishes'

// The moves of autopick and of the invented managers.

interface AutomaticMove {
  readonly at: number
  /** The team's bid; undefined if the team picks or nominates a player. */
  readonly offer?: Offer
}

/** The player whom autopick takes: the first in the team's queue who fits, else the best one. */
export const autopickFor = (
  { picks, plan }: DraftState,
  { queue, teamId }: Seat,
): Candidate | undefined =>
  queue
    .flatMap((playerId) => plan.candidate(playerId) ?? [])
    .find(({ player }) => placeFor(plan, picks, teamId, player)) ?? wantedBy(plan, picks, teamId)[0]

export const automaticChoice = (draft: DraftState, seat: Seat, random: Random): Candidate => {
  const { autopick, isInvented, teamId } = seat
  // Invented managers pick one of the best players at random.
  const candidate =
    isInvented && autopick === 'off'
      ? random.pickWeighted(
          wantedBy(draft.plan, draft.picks, teamId).slice(0, 5),
          ({ rank }) => 1 / rank,
        )
      : autopickFor(draft, seat)
  if (candidate) return candidate
  throw new Error(`Nobody is left for team ${teamId}`)
}

/** The next automatic move after `now`; undefined if the draft waits for a user or is paused. */
export const nextAutomaticMove = (
  draft: DraftState,
  now: number,
  random: Random,
  delay: Delays,
): AutomaticMove | undefined => {
  const { countdown, nomination, phase, seats } = draft
  if (countdown.isPaused() || phase !== 'running') return undefined
  if (nomination) {
    const offer = nextOffer(nomination, (teamId) => isAutomatic(seats.of(teamId)), random)
    const at = now + delay('offer')
    return offer && { at, offer }
  }
  const seat = seats.of(currentTurn(draft)?.teamId ?? '')
  if (!isAutomatic(seat)) return undefined
  return { at: now + delay(seat.autopick === 'off' ? 'pick' : 'autopick') }
}
