import { seasonMoment } from '@/navigation/seasonMoment'
import { forgetLoads } from '@/store/actionCacheSlice'
import type { AppThunk } from '@/store/types'

/** Nothing that was loaded holds any longer: every screen in view brings itself up to date. */
export const lookAnew = (): AppThunk => (dispatch) => {
  dispatch(forgetLoads())
  seasonMoment.set(seasonMoment.get() + 1)
}
