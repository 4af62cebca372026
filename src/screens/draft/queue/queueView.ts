/*
 * Turns the draft state into the props of the queue screen. `shapeQueue` derives what depends on
 * the players and the queue, and the selector from `createQueueView` adds what depends on the
 * turn, such as the highlighted player.
 */
import { FeatureService } from '@/config/features/FeatureService'
import { FEATURE_VELORA_DRAFT } from '@/config/features/features'
import { getOpenPositions } from '@/domain/draft/places'
import { getAdaptiveRank, getDraftPlayerQueue, getIsOnClock } from '@/domain/draft/selectors'
import type { DraftPlayers } from '@/domain/draft/types'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { draftPageView } from '../frame/draftPageView'
import { getChosenId, getOwnTurn } from '../players/playerMoves'

/**
 * An id without loaded data is skipped in `players` but stays in `queue`, so a reader of `queue`
 * must expect a missing player. If several queued players have rank 1, the first in queue order
 * wins.
 */
const shapeQueue = (players: DraftPlayers, queue: readonly string[], season: string) => {
  const queued = queue.flatMap((playerId) => players[playerId] ?? [])
  return {
    /** The queued players by id. */
    players: Object.fromEntries(queued.map((player) => [player.playerId, player])),
    queue,
    topRankedId: queued.find((player) => getAdaptiveRank(player, season) === 1)?.playerId,
  }
}

export const createQueueView = () => {
  // Both kept views are made outside the returned selector, so that it uses the same two on each
  // run.
  const update = keptView(shapeQueue)
  const updatePageView = keptView(draftPageView)
  return ({ draftState }: RootState) => {
    const { info, players, teamId } = draftState
    const queue = getDraftPlayerQueue({ draftState, teamId })
    // `topRankedId` is split off so that it doesn't reach the screen by itself, but only as
    // `highlightedId`, when the user is on the clock and the feature is on.
    const { topRankedId, ...shown } = update(players, queue, info?.projectedStatSeason ?? '')
    const highlights =
      getIsOnClock(draftState) && FeatureService.shared.isKeyEnabled(FEATURE_VELORA_DRAFT)
    return {
      ...shown,
      chosenId: getChosenId(draftState),
      /** The player that Velora recommends on the user's turn. */
      highlightedId: highlights ? topRankedId : undefined,
      openPositions: getOpenPositions(draftState),
      ownTurn: getOwnTurn(draftState),
      pageView: updatePageView(draftState, trackingValues.view.draftQueue),
    }
  }
}
