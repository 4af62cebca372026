import { range } from '@/util/values'
import type { League } from '../leagues/types'
import type { Random } from '../season/random'
import { type Pick, type Picks, placeFor } from './picks'
import type { DraftPlan } from './plan'

/** Teams keep nobody whose value fits a later round: equally good players are left to draft. */
const LATEST_ROUND = 8
/** Share of the usual price that a kept player costs. */
const DISCOUNT = 0.7

/**
 * Players whom the teams keep from last season. Each one costs the team its turn in the round that
 * fits the player's value, or money in a salary-cap draft.
 */
export const keepPlayers = (league: League, plan: DraftPlan, random: Random): Picks => {
  const count = league.isRenewed ? Number(league.settings.numKeeperPlayers) : 0
  const { isAuction, places, pool, teamIds, turns } = plan
  const rounds = range(1, Math.min(LATEST_ROUND, places.length))
  const kept: Pick[] = []

  for (const teamId of teamIds) {
    // The first team keeps a star, so that at least one is kept.
    const [first, ...others] = rounds
    const chosen =
      teamId === teamIds[0] ? [first, ...random.shuffle(others)] : random.shuffle(rounds)
    for (const round of chosen.slice(0, count)) {
      if (round === undefined) continue
      const from = Math.floor((round - random.next()) * teamIds.length)
      const isFree = (playerId: string) => !kept.some((pick) => pick.playerId === playerId)
      const candidate = pool
        .slice(from)
        .find(({ player }) => isFree(player.id) && placeFor(plan, kept, teamId, player))
      const slotId = candidate && placeFor(plan, kept, teamId, candidate.player)
      const turn = isAuction
        ? { number: kept.length + 1, round: Math.ceil((kept.length + 1) / teamIds.length), teamId }
        : turns.find((one) => one.round === round && one.teamId === teamId)
      if (!candidate || !slotId || !turn) continue
      kept.push({
        ...turn,
        pickedTeamId: teamId,
        playerId: candidate.player.id,
        slotId,
        isKept: true,
        price: isAuction ? Math.max(1, Math.round(candidate.price * DISCOUNT)) : null,
      })
    }
  }
  return kept
}
