import { currentConnection } from '@/platform/network/connectivity'
import { networkError } from './errorSlice'
import type { AppThunk } from './types'

type Load = AppThunk<Promise<boolean>>

/**
 * Wraps a load for a section that shows its own failure. A lost connection is still shown on the
 * whole screen.
 */
export const sectionLoad =
  (load: Load): Load =>
  async (dispatch) => {
    const hasWorked = await dispatch(load)
    // The device is asked, since the store may not know of a lost connection yet.
    if (!hasWorked && !(await currentConnection()).isConnected) dispatch(networkError())
    return hasWorked
  }
