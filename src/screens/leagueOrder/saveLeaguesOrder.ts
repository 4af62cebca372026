import { editLeaguesOrder } from '@/api/vuzazad/actions/commissioner'
import { showAlert } from '@/store/flowSlice'
import type { AppThunk } from '@/store/types'

/** Settles when the store holds the order that the backend has. */
export const saveLeaguesOrder =
  (leagueIds: readonly string[]): AppThunk<Promise<void>> =>
  async (dispatch) => {
    const order = leagueIds.map((leagueId, index) => ({ leagueId, order: index + 1 }))
    if (await dispatch(editLeaguesOrder(JSON.stringify(order)))) return
    dispatch(showAlert({ message: 'Your new order couldn’t be saved.', type: 'warning' }))
  }
