import { setWeek } from '@/store/selectedSlice'
import type { AppThunk } from '@/store/types'

/** Called when a team's screen unmounts. Keeps the week if only an error view caused that. */
export const forgetPickedWeek = (): AppThunk<void> => (dispatch, getState) => {
  if (!getState().errorState.lastError) dispatch(setWeek())
}
