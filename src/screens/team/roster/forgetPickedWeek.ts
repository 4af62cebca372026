import { setWeek } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'

/**
 * Forgets the week that was picked for another user's team when its screen closes. If an error view
 * only hides the screen, the week is kept.
 */
export const forgetPickedWeek = (): AppThunk<void> => (dispatch, getState) => {
  if (!getState().errorState.lastError) dispatch(setWeek())
}
