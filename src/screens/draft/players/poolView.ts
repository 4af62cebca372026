/*
 * Gathers from the draft and game state what the pool's screen, search and rows need. A call of
 * `createPoolView` sets up two helpers and returns the selector that uses them, so the helpers
 * outlast a single state. The selector itself returns a new object on each call.
 */
import { getOpenPositions } from '@/domain/draft/places'
import {
  getDraftPlayerQueue,
  getIsOnClock,
  getTopAdaptiveRankedPlayer,
  isAdaptiveRankEnabled,
  isSalaryCapDraft,
  shouldShowAdaptiveRank,
} from '@/domain/draft/selectors'
import { hidesPlayerRank } from '@/domain/game/selectors'
import { keptView } from '@/store/keptView'
import type { RootState } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { draftPageView } from '../frame/draftPageView'
import { getChosenId, getOwnTurn } from './playerMoves'
import { ALL_POSITIONS } from './poolList'

/** What the players tab shows, except for the user's search. */
export const createPoolView = () => {
  const updatePageView = keptView(draftPageView)
  // `usePoolSearch` has `seasons` among the dependencies of its sorting, so a new object for each
  // state would sort the whole pool again. Before `info` arrives, 'ALL' is the only position and
  // both seasons are empty.
  const updateInfo = keptView((info: RootState['draftState']['info']) => ({
    positions: [ALL_POSITIONS, ...(info?.playerPositions ?? [])],
    seasons: {
      previousSeason: info?.previousSeason ?? '',
      projectedStatSeason: info?.projectedStatSeason ?? '',
    },
  }))

  // `recommended` depends on `getIsOnClock`, whereas `ownTurn` also needs a draft that isn't
  // paused and whose past is told.
  return ({ draftState, gameState }: RootState) => {
    const { info, leagueId, mockDraft, nominatedPlayerId, players, teamId } = draftState
    const ofInfo = updateInfo(info)
    return {
      ...ofInfo,
      chosenId: getChosenId(draftState),
      hidePlayerRank: hidesPlayerRank(gameState),
      isSalaryCap: isSalaryCapDraft(draftState),
      leagueId,
      mockDraft,
      nominatedPlayerId,
      openPositions: getOpenPositions(draftState),
      ownTurn: getOwnTurn(draftState),
      pageView: updatePageView(draftState, trackingValues.view.draftPlayers),
      players,
      queue: getDraftPlayerQueue({ draftState, teamId }),
      recommended: getIsOnClock(draftState)
        ? getTopAdaptiveRankedPlayer(
            isAdaptiveRankEnabled({ draftState }),
            ofInfo.seasons.projectedStatSeason,
            players,
          )
        : undefined,
      showsAdaptiveRank: shouldShowAdaptiveRank({ draftState }),
      showsDrafted: draftState.userViewDraftedPlayers,
    }
  }
}

export type PoolView = ReturnType<ReturnType<typeof createPoolView>>
