import { setWeek } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'

/** For a screen that closes; one that an error view hides comes back to the same week. */
export const forgetPickedWeek = (): AppThunk<void> => (dispatch, getState) => {
  if (!getState().errorState.lastError) dispatch(setWeek())
}
