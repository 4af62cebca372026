import { seasonMoment } from '@/loading/seasonMoment'
import { forgetLoads } from './actionCacheSlice'
import type { AppThunk } from './types'

/** Makes all loaded data outdated, so that every screen in view loads again. */
export const reloadScreens = (): AppThunk => (dispatch) => {
  dispatch(forgetLoads())
  seasonMoment.set(seasonMoment.get() + 1)
}
