/*
 * Ranks all players by projected points for one usual league, then scatters each rank to imitate
 * an average over many drafts. The first request computes the table, and later ones only look it
 * up.
 */
import { STANDARD_SLOTS } from '../leagues/plans'
import type { Scorebook } from '../leagues/scorebook'
import { SCORINGS } from '../leagues/scoring'
import { createRandom } from '../season/random'
import type { Season } from '../season/types'
import { rankPlayers } from './market'

/** The most common kind of league. */
const USUAL = { budget: 200, picks: 150, slots: STANDARD_SLOTS, teams: 10 }

/** Estimates when players are drafted on average across all leagues, and at what price. */
export const createDraftAverages = (season: Season, scorebook: Scorebook) => {
  const compute = () => {
    const points = scorebook.projectedSeason({ scoring: SCORINGS.reception })
    const ranked = rankPlayers(season.players, ({ id }) => points.get(id) ?? 0, USUAL)
    return new Map(
      ranked.map(({ player, price, rank }) => {
        // The spread grows with the rank: 2 at rank 12, but 10 at rank 60.
        const average = Math.max(1, createRandom('fans', player.id).around(rank, rank / 6))
        // The limit is 150 * 1.2 = 180; from there on the position is 0, as for an unknown player.
        const isDrafted = average < USUAL.picks * 1.2
        return [player.id, { cost: price, position: isDrafted ? average : 0, rank }]
      }),
    )
  }
  let averages: ReturnType<typeof compute> | undefined
  return (playerId: string) => {
    averages ??= compute()
    return averages.get(playerId) ?? { cost: 0, position: 0, rank: 0 }
  }
}
