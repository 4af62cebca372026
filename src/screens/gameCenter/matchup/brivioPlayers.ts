/*
 * Picks from a roster the starters for whom `isPlayerTeamInBrivio` holds in the given week. Each
 * slot yields a list of one player or none, so `flatMap` drops the others and keeps the roster's
 * order.
 */
import { getPlayerDetail } from '@/domain/player/selectors'
import type { PlayerState } from '@/domain/player/types'
import { isPlayerTeamInBrivio } from '@/domain/points/onTheField'
import { getQorGameByTeamId } from '@/domain/qor/selectors'
import type { QorState } from '@/domain/qor/types'
import { isStarterSlotId } from '@/domain/roster/slots'
import type { RosterPlayerSlot } from '@/domain/roster/types'

interface Sources {
  readonly playerState: PlayerState
  readonly qorState: QorState
  readonly roster: readonly RosterPlayerSlot[]
  readonly season: string
  readonly week: number
}

/** Offensive starters whose club has the ball close to the goal line. */
export const getBrivioPlayers = ({ playerState, qorState, roster, season, week }: Sources) =>
  roster.flatMap(({ playerId, rosterSlotId }) => {
    // For a slot that isn't a starter's this is false, without a lookup. The next check drops it,
    // as well as players without details.
    const player = isStarterSlotId(rosterSlotId) && getPlayerDetail({ playerId, playerState })
    if (!player) return []
    const { qorTeamId } = player
    const qorGame = getQorGameByTeamId({ qorState, qorTeamId, season, week })
    return isPlayerTeamInBrivio({ player, qorGame }) ? [player] : []
  })
