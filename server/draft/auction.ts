import type { Random } from '../season/random'
import type { Candidate } from './market'
import { mostOffer, type Picks } from './picks'
import type { DraftPlan } from './plan'
import { limitsFor } from './wishes'

/** A player who is up for bids. */
export interface Nomination {
  readonly candidate: Candidate
  /** Team id → its last offer; the highest offer is last. */
  readonly offers: ReadonlyMap<string, number>
  /** Team id → the most that it pays when it bids automatically. */
  readonly limits: ReadonlyMap<string, number>
}

export interface Offer {
  readonly amount: number
  readonly teamId: string
}

/** A nomination includes the first offer, of one dollar. */
export const nominationOf = (
  plan: DraftPlan,
  picks: Picks,
  teamId: string,
  candidate: Candidate,
): Nomination => ({
  candidate,
  offers: new Map([[teamId, 1]]),
  limits: limitsFor(plan, picks, candidate),
})

export const highestOffer = ({ offers }: Nomination): Offer => {
  const [teamId, amount] = [...offers].at(-1) ?? ['', 0]
  return { amount, teamId }
}

export const withOffer = (nomination: Nomination, { amount, teamId }: Offer): Nomination => ({
  ...nomination,
  offers: new Map([...[...nomination.offers].filter(([id]) => id !== teamId), [teamId, amount]]),
})

/** Why a team can't make this offer; undefined if it can. */
export const objection = (plan: DraftPlan, picks: Picks, nomination: Nomination, offer: Offer) => {
  const held = highestOffer(nomination)
  const most = mostOffer(plan, picks, offer.teamId)
  if (held.teamId === offer.teamId) return 'You already have the highest offer.'
  if (offer.amount <= held.amount) return `Another team has already offered $${held.amount}.`
  return offer.amount > most ? `You can offer up to $${most}.` : undefined
}

/** The next automatic offer; undefined if no automatic team wants to pay more. */
export const nextOffer = (
  nomination: Nomination,
  isBidding: (teamId: string) => boolean,
  random: Random,
): Offer | undefined => {
  const held = highestOffer(nomination)
  const willing = [...nomination.limits].filter(
    ([teamId, limit]) => teamId !== held.teamId && limit > held.amount && isBidding(teamId),
  )
  if (willing.length === 0) return undefined
  const [teamId, limit] = random.pick(willing)
  // Offers rise in large steps while they are far below the player's value.
  const leap = Math.floor((limit - held.amount) * random.next() * 0.6)
  return { amount: held.amount + Math.max(1, leap), teamId }
}
