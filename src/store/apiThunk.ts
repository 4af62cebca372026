import { actionCacheClear, actionCachePending, actionCacheSuccess } from './actionCacheSlice'
import type { AppThunk } from './types'

interface CachedAction {
  /** The success type and whatever tells one load from another. */
  readonly key: string
  /** How long a finished run counts, in milliseconds. */
  readonly ttl: number
  readonly thunk: AppThunk<Promise<unknown>>
}

/**
 * Runs an asynchronous action at most once within its time to live. Another call in that time
 * gets the finished run's result, or nothing while the run still goes on: it doesn't wait.
 */
export const createApiThunk =
  ({ key, thunk, ttl }: CachedAction): AppThunk<Promise<unknown>> =>
  async (dispatch, getState) => {
    const { cache, thunkResult } = getState().actionCacheState
    const last = cache[key]
    if (last === 'pending' || (last !== undefined && Date.now() <= last + ttl)) {
      return thunkResult[key]
    }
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
