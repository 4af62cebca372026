/*
 * Sends trade proposals and reports the result to the user. `confirmProposal` compares the picks
 * and builds the request, then hands it to `sendProposal`, which does the sending and shows the
 * messages. Both resolve with a boolean, and a rejected request counts as false, so callers need
 * only check the result.
 */
import { proposeTrade } from '@/api/vuzazad/actions/playerMoves'
import { keepTyped } from '@/components/textInput/useTypedText'
import { Analytics } from '@/config/analytics/Analytics'
import type { SelectedId } from '@/domain/selected/selectors'
import { rememberPlace } from '@/navigation/rememberPlace'
import type { ParamsOf } from '@/navigation/withRouteParams'
import { showDialog } from '@/platform/views/dialog'
import { showAlert } from '@/store/flowSlice'
import { tellRefusal } from '@/store/tellRefusal'
import type { AppThunk } from '@/store/types'
import { trackingValues } from '@/tracking/trackingValues'
import { commentField } from './useComment'

const title = 'Trade Failed'

/** Sends a proposal and shows a message with the result. Resolves with whether it has worked. */
export const sendProposal =
  (proposal: Parameters<typeof proposeTrade>[0], done: string): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    // Must be taken before the request, because the user may move to another screen while it runs.
    const isHere = rememberPlace()
    // A thrown error and a false result take the same path to the refusal message.
    if (!(await dispatch(proposeTrade(proposal)).catch(() => false))) {
      // The state is read after the request, so it includes what the request has changed in
      // `playerState`.
      dispatch(tellRefusal({ isHere, state: getState().playerState, title }))
      return false
    }
    // Comes after the check, so a refused proposal leaves the kept comment alone and the user can
    // try again with it.
    keepTyped(commentField(proposal), '')
    dispatch(showAlert({ message: done, type: 'success' }))
    return true
  }

/** Sends a proposal if both teams give the same number of draft picks. */
export const confirmProposal =
  (
    { leagueId, teamId }: SelectedId,
    proposal: ParamsOf<'propose-trade'>,
    traderComments: string,
  ): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    const { tradeeDraftPickIds, traderDraftPickIds } = proposal
    // Equal counts are enough: 0 and 0 pass, 1 and 2 don't.
    if (tradeeDraftPickIds.length !== traderDraftPickIds.length) {
      const message = 'The amount of draft picks you offer must equal the amount you receive.'
      showDialog({ title, message })
      return false
    }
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
    // Tracked here and not in `sendProposal`, so callers who use that one directly don't record
    // this event.
    if (hasWorked) Analytics.shared.trackAction(trackingValues.action.proposeTrade)
    return hasWorked
  }
