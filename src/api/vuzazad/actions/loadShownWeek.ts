import { getSelectedId } from '@/domain/selected/selectors'
import { reloadScreens } from '@/store/reloadScreens'
import type { AppThunk } from '@/store/types'

/**
 * A change to a roster also affects later weeks, but its reply only has `week`. If the user has
 * opened another week meanwhile, the screens load again.
 */
export const loadShownWeek =
  (week: number | string): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const shown = getSelectedId({ ...getState(), useSelectedWeek: true })
    if (Number(week) !== shown.week) dispatch(reloadScreens())
  }
