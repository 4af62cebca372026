import { proposeTrade } from '@/api/vuzazad/actions/playerMoves'
import { getSelectedLeagueTeamUserId } from '@/domain/selected/selectors'
import { showDialog } from '@/platform/views/dialog'
import { serverText } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import type { AppThunk } from '@/store/types'
import type { Trade } from './tradeRoutes'

interface Proposal extends Trade {
  readonly traderComments: string
}

/** Sends the proposal and tells how that went; resolves with whether the league has taken it. */
export const sendProposal =
  (proposal: Proposal): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { leagueId, teamId } = getSelectedLeagueTeamUserId(getState())
    try {
      await dispatch(
        proposeTrade({
          ...proposal,
          leagueId,
          // Picks are traded step by step alone.
          tradeeDraftPicks: [],
          traderDraftPicks: [],
          traderTeamId: teamId,
        }),
      )
    } catch (error) {
      const message = serverText(error, 'Please check your connection and try again.')
      showDialog({ title: 'Trade Failed', message })
      return false
    }
    dispatch(showAlert({ message: 'Trade Proposed', type: 'success' }))
    return true
  }
