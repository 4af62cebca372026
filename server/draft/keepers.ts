import { range } from '@/util/values'
import type { League } from '../leagues/types'
import type { Random } from '../season/random'
import { type Pick, type Picks, placeFor } from './picks'
import type { DraftPlan } from './plan'

/** Nobody gives an early turn for somebody whom he gets late. */
const LATEST_ROUND = 8
/** What a kept player costs of his price. */
const DISCOUNT = 0.7

/**
 * Whom the teams have kept from last season. Each of them takes a turn of his team: the one of the
 * round that he is worth.
 */
export const keepPlayers = (league: League, plan: DraftPlan, random: Random): Picks => {
  const count = league.isRenewed ? Number(league.settings.numKeeperPlayers) : 0
  const { isAuction, places, pool, teamIds, turns } = plan
  const rounds = range(1, Math.min(LATEST_ROUND, places.length))
  const kept: Pick[] = []

  for (const teamId of teamIds) {
    // The first team keeps a star, and with him gives the first turn of all.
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
