import { currentConnection } from '@/platform/network/connectivity'
import { networkError } from './errorSlice'
import type { AppThunk } from './types'

type Load = AppThunk<Promise<boolean>>

/**
 * A quiet load of one section of a screen, which tells its failure by itself; that the connection is
 * gone, the whole screen says.
 */
export const sectionLoad =
  (load: Load): Load =>
  async (dispatch) => {
    const hasWorked = await dispatch(load)
    // Requests fail before the device has told that the connection is gone.
    if (!hasWorked && !(await currentConnection()).isConnected) dispatch(networkError())
    return hasWorked
  }
