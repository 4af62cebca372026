import { setWeek } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'

/**
 * Called when the screen of another user's team unmounts. Keeps the week if only an error view
 * caused that.
 */
export const forgetPickedWeek = (): AppThunk<void> => (dispatch, getState) => {
  if (!getState().errorState.lastError) dispatch(setWeek())
}
