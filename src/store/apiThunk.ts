import { steadyNow } from '@/platform/storage/steadyClock'
import { getUserId } from '@/store/userSelectors'
import { actionCacheClear, actionCachePending, actionCacheSuccess } from './actionCacheSlice'
import type { Manner } from './asyncAction'
import { perStore } from './perStore'
import type { AppThunk } from './types'

const TEN_SECONDS = 10000

interface CachedAction {
  /** Identifies the load and its parameters. */
  readonly key: string
  readonly manner?: Manner | undefined
  /** How long a successful load isn't repeated, in ms. Default: 10 seconds. */
  readonly ttl?: number | undefined
  /** Resolves with whether it worked. */
  readonly thunk: AppThunk<Promise<boolean>>
}

interface Run {
  readonly manner: Manner
  readonly outcome: Promise<boolean>
}

/** Running loads by key. */
const runsOf = perStore<Run>()

/**
 * Runs a load at most once within its time to live, and resolves with whether it worked. Callers
 * share a load that is still running. A failed load can be repeated at once.
 */
export const createApiThunk =
  (action: CachedAction): AppThunk<Promise<boolean>> =>
  async (dispatch, getState) => {
    const { key, manner = {}, thunk, ttl = TEN_SECONDS } = action
    const runs = runsOf(getState)
    const last = getState().actionCacheState.cache[key]
    const running = last === 'pending' ? runs.get(key) : undefined
    if (running) {
      const owner = getUserId(getState().userState)
      const hasWorked = await running.outcome
      // A quiet load doesn't report its failure. A caller that wants the report loads again.
      const isUntold = !hasWorked && running.manner.quietly && !manner.quietly
      const isSameUser = getUserId(getState().userState) === owner
      return isUntold && isSameUser ? dispatch(createApiThunk(action)) : hasWorked
    }
    const isKept = ttl > 0 && !manner.fresh
    if (isKept && typeof last === 'number' && steadyNow() <= last + ttl) return true

    let end = (_hasWorked: boolean): void => undefined
    const outcome = new Promise<boolean>((resolve) => {
      end = resolve
    })
    const own = { manner, outcome }
    // Set before the pending action, since its listeners can ask for the same load.
    runs.set(key, own)
    const run = async () => {
      dispatch(actionCachePending(key))
      return dispatch(thunk)
    }
    const hasWorked = await run().catch(() => false)
    end(hasWorked)
    // Another user may have signed in and started a new load.
    if (runs.get(key) === own) {
      runs.delete(key)
      dispatch(hasWorked ? actionCacheSuccess(key, hasWorked) : actionCacheClear(key))
    }
    return hasWorked
  }
