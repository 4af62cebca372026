import { setWeek } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'

/** Returns to the current week when a screen closes, but not when an error view only hides it. */
export const forgetPickedWeek = (): AppThunk<void> => (dispatch, getState) => {
  if (!getState().errorState.lastError) dispatch(setWeek())
}
