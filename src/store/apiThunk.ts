import { getUserId } from '@/auth/userSelectors'
import { actionCacheClear, actionCachePending, actionCacheSuccess } from './actionCacheSlice'
import type { Manner } from './asyncAction'
import { perStore } from './perStore'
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

/** What is under way, by key. */
const runsOf = perStore<Run>()

/**
 * Runs an asynchronous action at most once within its time to live, and says whether it worked.
 * Whoever asks meanwhile waits for the run under way. A failure isn't kept.
 */
export const createApiThunk =
  (action: CachedAction): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { key, manner, thunk, ttl = TEN_SECONDS } = action
    const runs = runsOf(getState)
    const last = getState().actionCacheState.cache[key]
    const running = last === 'pending' ? runs.get(key) : undefined
    if (running) {
      const owner = getUserId(getState().userState)
      const hasWorked = await running.outcome
      // Of a quiet run's failure nobody has heard, so whoever wants to hear of it asks himself.
      const isUntold = !hasWorked && running.manner === 'quietly' && manner !== 'quietly'
      const isSameUser = getUserId(getState().userState) === owner
      return isUntold && isSameUser ? dispatch(createApiThunk(action)) : hasWorked
    }
    if (typeof last === 'number' && ttl > 0 && Date.now() <= last + ttl) return true

    let end = (_hasWorked: boolean): void => undefined
    const outcome = new Promise<boolean>((resolve) => {
      end = resolve
    })
    const own = { manner, outcome }
    // Before anybody hears of it, since whoever does may ask for the same.
    runs.set(key, own)
    const run = async () => {
      dispatch(actionCachePending(key))
      return dispatch(thunk)
    }
    // What escapes an operation has been told by it.
    const hasWorked = await run().catch(() => false)
    end(hasWorked)
    // Another user may have begun a run of his own meanwhile.
    if (runs.get(key) === own) {
      runs.delete(key)
      dispatch(hasWorked ? actionCacheSuccess(key, hasWorked) : actionCacheClear(key))
    }
    return hasWorked
  }
