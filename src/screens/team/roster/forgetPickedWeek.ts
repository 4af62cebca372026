import { setWeek } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'

/** For a screen that closes. If an error view only hides the screen, the week is kept. */
export const forgetPickedWeek = (): AppThunk<void> => (dispatch, getState) => {
  if (!getState().errorState.lastError) dispatch(setWeek())
}
