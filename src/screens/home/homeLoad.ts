import { currentConnection } from '@/platform/network/connectivity'
import { networkError } from '@/store/errorSlice'
import type { AppThunk } from '@/store/types'
import { MINUTE } from '@/util/durations'

type Load = AppThunk<Promise<boolean>>

/** Whoever comes back to home so soon finds there what seldom changes. */
export const FRESH_FOR = 5 * MINUTE

/**
 * A load of one of home's sections. The section tells its failure by itself; that the connection is
 * gone, the whole screen says.
 */
export const homeLoad =
  (load: Load): Load =>
  async (dispatch) => {
    const hasWorked = await dispatch(load)
    // Requests fail before the device has told that the connection is gone.
    if (!hasWorked && !(await currentConnection()).isConnected) dispatch(networkError())
    return hasWorked
  }
