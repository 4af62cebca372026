import { BENCH, fits } from '../leagues/rosters/slots'
import type { Player } from '../season/types'
import type { Candidate } from './market'
import type { Turn } from './order'
import type { DraftPlan } from './plan'

/** A turn that is over, with its result. */
export interface Pick extends Turn {
  /** The team that got the player; in a salary-cap draft often not the one that nominated them. */
  readonly pickedTeamId: string
  readonly playerId: string
  /** The roster slot that the player fills. */
  readonly slotId: string
  /** The team kept the player from last season. */
  readonly isKept: boolean
  /** Null except in a salary-cap draft. */
  readonly price: number | null
}

/** In the order in which they were made. Rosters, budgets and turns are computed from them. */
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
 * The roster slot that the player would fill; undefined if there is none. If nobody fits the free
 * slots any more, such as after the last kicker, any player can fill them.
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

/** The team's highest possible offer, which leaves a dollar for each other free slot. */
export const mostOffer = (plan: DraftPlan, picks: Picks, teamId: string) => {
  const free = freePlaces(plan, picks, teamId).length
  return free === 0 ? 0 : moneyLeft(plan, picks, teamId) - (free - 1)
}

export const moneyLeft = ({ budget }: DraftPlan, picks: Picks, teamId: string) =>
  picksOf(picks, teamId).reduce((left, { price }) => left - (price ?? 0), budget)

/** Teams nominate in turn; those with a full roster are skipped. */
const nextNomination = (plan: DraftPlan, picks: Picks): Turn | undefined => {
  const { teamIds } = plan
  const last = picks.findLast(({ isKept }) => !isKept)
  const start = last ? teamIds.indexOf(last.teamId) + 1 : 0
  const order = [...teamIds.slice(start), ...teamIds.slice(0, start)]
  const teamId = order.find((id) => freePlaces(plan, picks, id).length > 0)
  const number = picks.length + 1
  return teamId ? { number, round: Math.ceil(number / teamIds.length), teamId } : undefined
}

/** Undefined when the draft is over. */
export const nextTurn = (plan: DraftPlan, picks: Picks): Turn | undefined => {
  if (plan.isAuction) return nextNomination(plan, picks)
  const made = new Set(picks.map(({ number }) => number))
  return plan.turns.find(({ number }) => !made.has(number))
}

/** The turn after this one; in a salary-cap draft it can still change. */
export const turnAfter = (plan: DraftPlan, picks: Picks, turn: Turn): Turn | undefined => {
  const made = { pickedTeamId: turn.teamId, playerId: '', slotId: BENCH, isKept: false, price: 0 }
  return nextTurn(plan, [...picks, { ...turn, ...made }])
}

/** Removes the last pick. Kept players stay. */
export const withoutLast = (picks: Picks): Picks => {
  const last = picks.findLast(({ isKept }) => !isKept)
  return picks.filter((pick) => pick !== last)
}
