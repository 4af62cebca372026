import { isWorthABench } from '../leagues/rosters/lineups'
import { fits, isStarterSlot } from '../leagues/rosters/slots'
import { createRandom } from '../season/random'
import type { Candidate } from './market'
import { available, freePlaces, moneyLeft, mostOffer, type Picks, playersOf } from './picks'
import type { DraftPlan } from './plan'

/** Whether a team needs a player for its lineup, for its bench or not at all. */
const needOf = (plan: DraftPlan, picks: Picks, teamId: string) => {
  const free = freePlaces(plan, picks, teamId)
  const open = free.filter(isStarterSlot)
  const hasBench = free.length > open.length
  const own = playersOf(plan, picks, teamId)
  return ({ player }: Candidate): 'lineup' | 'bench' | null => {
    if (open.some((slotId) => fits(player, slotId))) return 'lineup'
    return hasBench && isWorthABench(player, own) ? 'bench' : null
  }
}

/** The players that the team should draft, the best first. */
export const wantedBy = (plan: DraftPlan, picks: Picks, teamId: string): Candidate[] => {
  const left = available(plan, picks)
  const need = needOf(plan, picks, teamId)
  const wanted = left.filter(need)
  if (wanted.length > 0) return wanted
  // The team needs nobody, but still has slots to fill.
  const free = freePlaces(plan, picks, teamId)
  const fitting = left.filter(({ player }) => free.some((slotId) => fits(player, slotId)))
  return fitting.length > 0 ? fitting : left
}

const BENCH_SHARE = 0.45

/** Each player's value for the team now; 0 if it has no use for them. */
export const valuesFor = (plan: DraftPlan, picks: Picks, teamId: string) => {
  const need = needOf(plan, picks, teamId)
  const shares = { bench: BENCH_SHARE, lineup: 1 }
  return available(plan, picks).map((candidate) => {
    const kind = need(candidate)
    return { candidate, value: candidate.price * (kind ? shares[kind] : 0) }
  })
}

/** Factor by which prices have risen (or fallen) since the start of the draft. */
const inflation = (plan: DraftPlan, picks: Picks) => {
  const open = plan.teamIds.reduce((sum, id) => sum + freePlaces(plan, picks, id).length, 0)
  const money = plan.teamIds.reduce((sum, id) => sum + moneyLeft(plan, picks, id), 0) - open
  const worth = available(plan, picks)
    .slice(0, open)
    .reduce((sum, { price }) => sum + price - 1, 0)
  return worth > 0 ? money / worth : 1
}

/** Team id → the most that it pays for the player. */
export const limitsFor = (
  plan: DraftPlan,
  picks: Picks,
  candidate: Candidate,
): ReadonlyMap<string, number> => {
  const rise = inflation(plan, picks)
  return new Map(
    plan.teamIds.map((teamId) => {
      const need = needOf(plan, picks, teamId)(candidate)
      if (!need) return [teamId, 0]
      // Each manager judges players a little differently.
      const taste = 0.8 + 0.4 * createRandom(teamId, candidate.player.id).next()
      const share = need === 'lineup' ? 1 : BENCH_SHARE
      const worth = 1 + (candidate.price - 1) * rise * taste * share
      return [teamId, Math.min(Math.round(worth), mostOffer(plan, picks, teamId))]
    }),
  )
}
