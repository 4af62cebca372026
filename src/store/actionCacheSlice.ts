/*
 * Remembers for each key whether a load is running or when it last succeeded, along with its
 * result. `createApiThunk` dispatches the pending action first, then success or clear. A success
 * counts only while its key is still pending, so clearing the cache also disowns the loads that
 * are under way.
 */
import { steadyNow } from '@/platform/storage/steadyClock'
import { actionCacheActions } from './actionTypes/actionCache'
import { errorActions } from './actionTypes/error'
import { userActions } from './actionTypes/user'
import type { AppAction } from './types'

export interface ActionCacheState {
  /** Key → "pending", or the time when the load succeeded (`steadyNow`). */
  readonly cache: Readonly<Record<string, number | 'pending'>>
  readonly thunkResult: Readonly<Record<string, unknown>>
}

export const getInitialState = (): ActionCacheState => ({ cache: {}, thunkResult: {} })

/** Actions that clear the cache, so that everything loads again. */
const FRESH_STARTS: ReadonlySet<string> = new Set([
  userActions.LOGIN_SUCCESS,
  userActions.LOGOUT_SUCCESS,
  userActions.IMPERSONATE_USER_SUCCESS,
  errorActions.RESET,
  actionCacheActions.FORGET,
])

/**
 * Makes all loads outdated without a change of user.
 */
export const forgetLoads = () => ({ type: actionCacheActions.FORGET })

export const actionCachePending = (key: string) => ({
  type: actionCacheActions.PENDING,
  payload: { key },
})

export const actionCacheSuccess = (key: string, result: unknown) => ({
  type: actionCacheActions.SUCCESS,
  payload: { key, result },
})

export const actionCacheClear = (key: string) => ({
  type: actionCacheActions.CLEAR,
  payload: { key },
})

type CacheAction = ReturnType<
  typeof actionCachePending | typeof actionCacheSuccess | typeof actionCacheClear
>

/**
 * Copies the record without the key, since the state must not be changed in place. A key that
 * isn't there does no harm.
 */
const without = <Value>(record: Readonly<Record<string, Value>>, key: string) => {
  const { [key]: _removed, ...others } = record
  return others
}

const isCacheAction = (action: AppAction): action is CacheAction =>
  Object.values<string>(actionCacheActions).includes(action.type)

export const actionCacheReducer = (
  state: ActionCacheState = getInitialState(),
  action: AppAction,
): ActionCacheState => {
  // Must come before the next check: FORGET passes `isCacheAction` too, but has no payload to take
  // a key from.
  if (FRESH_STARTS.has(action.type)) return getInitialState()
  if (!isCacheAction(action)) return state
  const { key } = action.payload
  const { cache, thunkResult } = state
  if (action.type === actionCacheActions.PENDING) {
    // The former result stays available while the load runs again, but its time is overwritten.
    return { cache: { ...cache, [key]: 'pending' }, thunkResult }
  }
  if (action.type === actionCacheActions.CLEAR) {
    return { cache: without(cache, key), thunkResult: without(thunkResult, key) }
  }
  // The cache has been cleared since this load began, so its result doesn't count.
  if (cache[key] !== 'pending') return state
  return {
    cache: { ...cache, [key]: steadyNow() },
    thunkResult: { ...thunkResult, [key]: action.payload.result },
  }
}
