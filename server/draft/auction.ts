import type { Random } from '../season/random'
import type { Candidate } from './market'
import { mostOffer, type Picks } from './picks'
import type { DraftPlan } from './plan'
import { limitsFor } from './wishes'

/** Somebody who is up for bids. */
export interface Nomination {
  readonly candidate: Candidate
  /** Team id → its last offer, the highest one last. */
  readonly offers: ReadonlyMap<string, number>
  /** Team id → the most that those would pay who bid by themselves. */
  readonly limits: ReadonlyMap<string, number>
}

export interface Offer {
  readonly amount: number
  readonly teamId: string
}

/** Whoever nominates a player offers the first dollar. */
export const nominate = (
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

/** Why a team can't make an offer; nothing when it can. */
export const objection = (plan: DraftPlan, picks: Picks, nomination: Nomination, offer: Offer) => {
  const held = highestOffer(nomination)
  const most = mostOffer(plan, picks, offer.teamId)
  if (held.teamId === offer.teamId) return 'The highest offer is yours already.'
  if (offer.amount <= held.amount) return `Somebody has offered $${held.amount} already.`
  return offer.amount > most ? `You can offer $${most} at most.` : undefined
}

/** How the next one of those who bid by themselves raises the offer; undefined when all have enough. */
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
  // Far below what he is worth nobody counts in single dollars.
  const leap = Math.floor((limit - held.amount) * random.next() * 0.6)
  return { amount: held.amount + Math.max(1, leap), teamId }
}
