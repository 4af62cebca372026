import { actionCacheClear, actionCachePending, actionCacheSuccess } from './actionCacheSlice'
import type { AppThunk } from './types'

const TEN_SECONDS = 10000

interface CachedAction {
  /** The success type and whatever tells one load from another. */
  readonly key: string
  /** How long a finished run counts, in milliseconds; with 0 it never does. */
  readonly ttl?: number | undefined
  readonly thunk: AppThunk<Promise<unknown>>
}

/**
 * Runs an asynchronous action at most once within its time to live. Another call in that time
 * gets the finished run's result, or nothing while the run still goes on: it doesn't wait.
 */
export const createApiThunk =
  ({ key, thunk, ttl = TEN_SECONDS }: CachedAction): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const { cache, thunkResult } = getState().actionCacheState
    const last = cache[key]
    const isFresh = typeof last === 'number' && ttl > 0 && Date.now() <= last + ttl
    if (last === 'pending' || isFresh) return thunkResult[key]
    dispatch(actionCachePending(key))
    try {
      const result = await dispatch(thunk)
      dispatch(actionCacheSuccess(key, result))
      return result
    } catch {
      dispatch(actionCacheClear(key))
      return null
    }
  }
