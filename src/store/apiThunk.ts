import { actionCacheClear, actionCachePending, actionCacheSuccess } from './actionCacheSlice'
import type { Manner } from './asyncAction'
import type { AppThunk } from './types'

const TEN_SECONDS = 10000

interface CachedAction {
  /** The success type and whatever tells one load from another. */
  readonly key: string
  readonly manner?: Manner
  /** How long a finished run counts, in milliseconds; with 0 it never does. */
  readonly ttl?: number | undefined
  /** Says whether it worked. */
  readonly thunk: AppThunk<Promise<boolean>>
}

interface Run {
  readonly manner: Manner
  readonly outcome: Promise<boolean>
}

/** What is under way, by the state reader of its store. */
const runs = new WeakMap<object, Map<string, Run>>()

const runsOf = (getState: object) => {
  const held = runs.get(getState) ?? new Map<string, Run>()
  runs.set(getState, held)
  return held
}

/**
 * Runs an asynchronous action at most once within its time to live, and says whether it worked.
 * Whoever asks meanwhile waits for the run under way. A failure isn't kept.
 */
export const createApiThunk =
  (action: CachedAction): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { key, manner, thunk, ttl = TEN_SECONDS } = action
    const underWay = runsOf(getState)
    const last = getState().actionCacheState.cache[key]
    const running = last === 'pending' ? underWay.get(key) : undefined
    if (running) {
      const hasWorked = await running.outcome
      // Of a quiet run's failure nobody has heard, and without a time to live only a new run counts.
      const isEnough = hasWorked ? ttl > 0 : running.manner === manner
      return isEnough ? hasWorked : dispatch(createApiThunk(action))
    }
    if (typeof last === 'number' && ttl > 0 && Date.now() <= last + ttl) return true

    const run = async () => {
      dispatch(actionCachePending(key))
      // What escapes an operation has been told by it.
      const hasWorked = await dispatch(thunk).catch(() => false)
      dispatch(hasWorked ? actionCacheSuccess(key, hasWorked) : actionCacheClear(key))
      return hasWorked
    }
    const own = { manner, outcome: run() }
    underWay.set(key, own)
    return own.outcome
  }
