/*
 * Checks a proposal from the route params, reshapes it into the request and dispatches it. The
 * comparison of the picks comes first, so an uneven trade is never sent. The result of the shared
 * `sendProposal` is passed on unchanged.
 */
import { Analytics } from '@/config/analytics/Analytics'
import type { SelectedId } from '@/domain/selected/selectors'
import type { ParamsOf } from '@/navigation/withRouteParams'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { sendProposal, tellFailure } from '../sendProposal'

/** Sends the trade unless its picks are uneven; resolves with whether it has gone out. */
export const confirmProposal =
  (
    { leagueId, teamId }: SelectedId,
    proposal: ParamsOf<'propose-trade'>,
    traderComments: string,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { tradeeDraftPickIds, traderDraftPickIds } = proposal
    // Only the counts matter. Trades of players alone pass with 0 and 0, while 2 picks against 1
    // stop here.
    if (tradeeDraftPickIds.length !== traderDraftPickIds.length) {
      tellFailure('The amount of draft picks you offer must equal the amount you receive.')
      return false
    }
    // The user's selected team is the trader, whatever the params hold.
    const sent = {
      leagueId,
      tradeeDraftPicks: tradeeDraftPickIds,
      tradeePlayerIds: proposal.tradeePlayerIds,
      tradeeTeamId: proposal.tradeeTeamId,
      traderComments,
      traderDraftPicks: traderDraftPickIds,
      traderDropPlayerIds: proposal.traderDropPlayerIds,
      traderPlayerIds: proposal.traderPlayerIds,
      traderTeamId: teamId,
    }
    const hasWorked = await dispatch(sendProposal(sent, 'Trade Request Created'))
    // Tracked after the wait, so refused proposals don't count.
    if (hasWorked) Analytics.shared.trackAction(trackingValues.action.proposeTrade)
    return hasWorked
  }
