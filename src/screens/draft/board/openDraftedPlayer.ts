import { getPickOrder } from '@/domain/draft/selectors'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { doesExist } from '@/util/values'
import { draftPageView } from '../frame/draftPageView'
import { openDraftPlayer } from '../frame/openDraftPlayer'

/** Opens a player's profile beside those of all who went in the same round, as they were picked. */
export const openDraftedPlayer =
  (focusedPlayer: string): AppThunk =>
  (_dispatch, getState) => {
    const { draftState } = getState()
    const picks = getPickOrder({ draftState })
    const round = picks.find(({ playerId }) => playerId === focusedPlayer)?.round
    openDraftPlayer({
      focusedPlayer,
      fromAnalytics: draftPageView(draftState, trackingValues.view.draftBoard),
      players: picks
        .filter((pick) => pick.round === round)
        .map(({ playerId = '' }) => draftState.players[playerId])
        .filter(doesExist),
    })
  }
