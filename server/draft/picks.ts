import { BENCH, fits } from '../leagues/slots'
import type { Player } from '../season/types'
import type { Candidate } from './market'
import type { Turn } from './order'
import type { DraftPlan } from './plan'

/** A turn that is over. */
export interface Pick extends Turn {
  /** Who got the player; in a salary-cap draft seldom the one who has nominated him. */
  readonly pickedTeamId: string
  readonly playerId: string
  /** The place of the roster that he fills. */
  readonly slotId: string
  /** He was in the team already, and takes one of its turns. */
  readonly isKept: boolean
  /** Null but in a salary-cap draft. */
  readonly price: number | null
}

/** In the order in which they were made. Everything else about a draft follows from them. */
export type Picks = readonly Pick[]

const picksOf = (picks: Picks, teamId: string) =>
  picks.filter(({ pickedTeamId }) => pickedTeamId === teamId)

export const playersOf = (plan: DraftPlan, picks: Picks, teamId: string): Player[] =>
  picksOf(picks, teamId).flatMap(({ playerId }) => plan.candidate(playerId)?.player ?? [])

export const freePlaces = ({ places }: DraftPlan, picks: Picks, teamId: string): string[] => {
  const free = [...places]
  for (const { slotId } of picksOf(picks, teamId)) {
    const index = free.indexOf(slotId)
    free.splice(index >= 0 ? index : free.length - 1, 1)
  }
  return free
}

export const available = ({ pool }: DraftPlan, picks: Picks): Candidate[] => {
  const taken = new Set(picks.map(({ playerId }) => playerId))
  return pool.filter(({ player }) => !taken.has(player.id))
}

/**
 * Where the team would put the player; undefined when it has no place for him. Should the last
 * kicker be gone, anybody may fill the place that nobody else fits.
 */
export const placeFor = (
  plan: DraftPlan,
  picks: Picks,
  teamId: string,
  player: Player,
): string | undefined => {
  const free = freePlaces(plan, picks, teamId)
  const place = free.find((slotId) => fits(player, slotId))
  if (place || free.length === 0) return place
  const isStuck = !available(plan, picks).some((other) =>
    free.some((slotId) => fits(other.player, slotId)),
  )
  return isStuck ? BENCH : undefined
}

/** The most that a team can offer: every other free place keeps a dollar back. */
export const mostOffer = (plan: DraftPlan, picks: Picks, teamId: string) => {
  const free = freePlaces(plan, picks, teamId).length
  return free === 0 ? 0 : moneyLeft(plan, picks, teamId) - (free - 1)
}

export const moneyLeft = ({ budget }: DraftPlan, picks: Picks, teamId: string) =>
  picksOf(picks, teamId).reduce((left, { price }) => left - (price ?? 0), budget)

/** Teams nominate in turn; who has a full roster is passed over. */
const nextNomination = (plan: DraftPlan, picks: Picks): Turn | undefined => {
  const { teamIds } = plan
  const last = picks.findLast(({ isKept }) => !isKept)
  const start = last ? teamIds.indexOf(last.teamId) + 1 : 0
  const order = [...teamIds.slice(start), ...teamIds.slice(0, start)]
  const teamId = order.find((id) => freePlaces(plan, picks, id).length > 0)
  const number = picks.length + 1
  return teamId ? { number, round: Math.ceil(number / teamIds.length), teamId } : undefined
}

/** Whose turn it is; undefined when the draft is over. */
export const nextTurn = (plan: DraftPlan, picks: Picks): Turn | undefined => {
  if (plan.isAuction) return nextNomination(plan, picks)
  const made = new Set(picks.map(({ number }) => number))
  return plan.turns.find(({ number }) => !made.has(number))
}

/** Who comes after that, as far as one can tell. */
export const turnAfter = (plan: DraftPlan, picks: Picks, turn: Turn): Turn | undefined => {
  const made = { pickedTeamId: turn.teamId, playerId: '', slotId: BENCH, isKept: false, price: 0 }
  return nextTurn(plan, [...picks, { ...turn, ...made }])
}

/** Without the last pick. Whom a team has kept stays. */
export const withoutLast = (picks: Picks): Picks => {
  const last = picks.findLast(({ isKept }) => !isKept)
  return picks.filter((pick) => pick !== last)
}
