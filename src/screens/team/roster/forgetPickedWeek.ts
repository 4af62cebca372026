import { setWeek } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'

/**
 * Called when the screen of another user's team closes, or when an error view hides it. Behind an
 * error view, the screen keeps its week.
 */
export const forgetPickedWeek = (): AppThunk<void> => (dispatch, getState) => {
  if (!getState().errorState.lastError) dispatch(setWeek())
}
