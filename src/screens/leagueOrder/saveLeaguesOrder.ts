import { editLeaguesOrder } from '@/api/vuzazad/actions/commissioner'
import { leagueActions } from '@/store/actionTypes/league'
import { showAlert } from '@/store/flowSlice'
import { hasWorked } from '@/store/outcome'
import type { AppThunk } from '@/store/types'

/** Settles when the store holds the order that the backend has. */
export const saveLeaguesOrder =
  (leagueIds: readonly string[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const order = leagueIds.map((leagueId, index) => ({ leagueId, order: index + 1 }))
    const save = editLeaguesOrder(JSON.stringify(order))
    const isSaved = await dispatch(
      hasWorked('leagueState', leagueActions.EDIT_LEAGUES_ORDER_SUCCESS, save),
    )
    if (isSaved) return
    dispatch(showAlert({ message: 'Your new order couldn’t be saved.', type: 'warning' }))
  }
