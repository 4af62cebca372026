import { startingPlaces } from '../leagues/rosters/lineups'
import { BENCH } from '../leagues/rosters/slots'
import type { League } from '../leagues/types'
import type { Random } from '../season/random'
import type { Player } from '../season/types'
import { type Candidate, rankPlayers } from './market'
import { type Turn, turnsIn } from './order'

/** How a league drafts. Fixed before the first pick. */
export interface DraftPlan {
  readonly isAuction: boolean
  readonly budget: number
  /** In the order of the nominations, or of the first round in a snake or linear draft. */
  readonly teamIds: readonly string[]
  /** Empty in a salary-cap draft, where a turn depends on which teams have free slots. */
  readonly turns: readonly Turn[]
  /** Roster slot ids of a full team: the slots for few positions first, the bench last. */
  readonly places: readonly string[]
  /** In the likely order of the draft. */
  readonly pool: readonly Candidate[]
  readonly candidate: (playerId: string) => Candidate | undefined
}

interface Draw extends Pick<DraftPlan, 'teamIds'> {
  readonly random: Random
}

export const planDraft = (
  league: League,
  players: readonly Player[],
  points: (player: Player) => number,
  { random, teamIds }: Draw,
): DraftPlan => {
  const { settings, slots, teams } = league
  const isAuction = settings.draftFormat === 'auction'
  const budget = isAuction ? Number(settings.auctionBudget) : 0
  const places = [
    ...startingPlaces(league),
    ...Array.from({ length: slots[BENCH] ?? 0 }, () => BENCH),
  ]
  const pool = rankPlayers(players, points, {
    slots,
    budget: Number(settings.auctionBudget),
    picks: teams.length * places.length,
    teams: teams.length,
  })
  const byId = new Map(pool.map((candidate) => [candidate.player.id, candidate]))
  return {
    ...{ budget, isAuction, places, pool, teamIds },
    turns: isAuction ? [] : turnsIn(settings.draftOrderType, teamIds, places.length, random),
    candidate: (playerId) => byId.get(playerId),
  }
}
