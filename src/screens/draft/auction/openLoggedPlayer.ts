import type { AppThunk } from '@/store/types'
import type { ViewTrackingData } from '@/tracking/trackingData'
import { doesExist } from '@/util/values'
import { openDraftPlayer } from '../frame/openDraftPlayer'

/** Opens a player's profile beside those of all who have been sold, the last one first. */
export const openLoggedPlayer =
  (focusedPlayer: string, fromAnalytics: ViewTrackingData): AppThunk =>
  (_dispatch, getState) => {
    const { draftResultsPickIds, picks, players } = getState().draftState
    openDraftPlayer({
      focusedPlayer,
      fromAnalytics,
      players: draftResultsPickIds
        .map((id) => players[picks[id]?.playerId ?? ''])
        .filter(doesExist)
        .reverse(),
    })
  }
