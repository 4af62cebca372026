import { proposeTrade } from '@/api/vuzazad/actions/playerMoves'
import { showDialog } from '@/platform/views/dialog'
import { serverText } from '@/store/errors'
import { showAlert } from '@/store/flowSlice'
import type { AppThunk } from '@/store/types'

export const tellFailure = (message: string) => showDialog({ title: 'Trade Failed', message })

/** Sends a trade to the other team and tells how that went; resolves with whether it has gone out. */
export const sendProposal =
  (proposal: Parameters<typeof proposeTrade>[0], done: string): AppThunk<Promise<boolean>> =>
  async (dispatch) => {
    try {
      await dispatch(proposeTrade(proposal))
    } catch (error) {
      tellFailure(serverText(error, 'Please check your connection and try again.'))
      return false
    }
    dispatch(showAlert({ message: done, type: 'success' }))
    return true
  }
