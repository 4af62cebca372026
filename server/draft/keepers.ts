import { chosenKeepers, keepablePlayers, mostKeepers } from '../leagues/keepers'
import type { League } from '../leagues/types'
import type { Random } from '../season/random'
import { type Pick, type Picks, placeFor } from './picks'
import type { DraftPlan } from './plan'

/** Teams whose manager hasn't chosen any keepers keep some of this many best players. */
const BEST = 8
/** Share of the usual price that a kept player costs. */
const DISCOUNT = 0.7

/**
 * Players whom the teams keep from last season. Each one costs the team its turn in the round that
 * fits the player's value, or money in a salary-cap draft. Without `random`, teams whose manager
 * hasn't chosen any keepers have none.
 */
export const keepPlayers = (league: League, plan: DraftPlan, random?: Random): Picks => {
  const { candidate, isAuction, teamIds, turns } = plan
  const kept: Pick[] = []

  /** The turn that the player costs, or the nearest one that is left. */
  const turnFor = (teamId: string, rank: number) => {
    const round = Math.ceil(rank / teamIds.length)
    const number = kept.length + 1
    if (isAuction) return { number, round: Math.ceil(number / teamIds.length), teamId }
    return turns
      .filter((turn) => turn.teamId === teamId && !kept.some((pick) => pick.number === turn.number))
      .sort((one, other) => Math.abs(one.round - round) - Math.abs(other.round - round))[0]
  }

  for (const team of league.teams) {
    const chosen =
      chosenKeepers(league, team) ?? random?.shuffle(keepablePlayers(league, team).slice(0, BEST))
    const keepers = (chosen ?? [])
      .slice(0, mostKeepers(league))
      .flatMap((id) => candidate(id) ?? [])
    for (const { player, price, rank } of keepers) {
      const slotId = placeFor(plan, kept, team.id, player)
      const turn = turnFor(team.id, rank)
      if (!slotId || !turn) continue
      kept.push({
        ...turn,
        pickedTeamId: team.id,
        playerId: player.id,
        slotId,
        isKept: true,
        price: isAuction ? Math.max(1, Math.round(price * DISCOUNT)) : null,
      })
    }
  }
  return kept
}
