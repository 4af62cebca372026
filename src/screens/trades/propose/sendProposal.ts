/*
 * Checks a proposal, sends it and leaves the flow for proposing. Both an uneven number of picks
 * and a failed request end in the same dialog and resolve with false, so callers needn't catch a
 * failed request. Tracking, the success message and the navigation run only once the request has
 * gone through, so a failure leaves the flow open.
 */
import { proposeTrade } from '@/api/vuzazad/actions/playerMoves'
import { Analytics } from '@/config/analytics/Analytics'
import type { SelectedId } from '@/domain/selected/selectors'
import { NavigationService } from '@/navigation/NavigationService'
import { NAVIGATORS } from '@/navigation/screens'
import { showDialog } from '@/platform/views/dialog'
import { serverText } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import type { Proposal } from './proposalOf'

/**
 * Returns false so that a caller can show the reason and end with its result in one statement.
 */
const fail = (message: string) => {
  showDialog({ title: 'Trade Failed', message })
  return false
}

/** Sends the trade to the other team and closes the flow; resolves with whether it has gone out. */
export const sendProposal =
  (
    { leagueId, teamId }: SelectedId,
    proposal: Proposal,
    traderComments: string,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { tradeeDraftPickIds, traderDraftPickIds } = proposal
    if (tradeeDraftPickIds.length !== traderDraftPickIds.length) {
      return fail('The amount of draft picks you offer must equal the amount you receive.')
    }
    // Wraps the request alone. An error from the steps after it must not be shown as a failed
    // trade, since the trade has gone out by then.
    try {
      await dispatch(
        proposeTrade({
          leagueId,
          tradeeDraftPicks: tradeeDraftPickIds,
          tradeePlayerIds: proposal.tradeePlayerIds,
          tradeeTeamId: proposal.tradeeTeamId,
          traderComments,
          traderDraftPicks: traderDraftPickIds,
          traderDropPlayerIds: proposal.traderDropPlayerIds,
          traderPlayerIds: proposal.traderPlayerIds,
          traderTeamId: teamId,
        }),
      )
    } catch (error) {
      return fail(serverText(error, 'Please check your connection and try again.'))
    }
    Analytics.shared.trackAction(trackingValues.action.proposeTrade)
    dispatch(showAlert({ message: 'Trade Request Created', type: 'success' }))
    NavigationService.goBack(NAVIGATORS.PROPOSE_TRADE)
    return true
  }
