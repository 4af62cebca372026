import type { OperationTypes } from '@/util/actionTypes'
import type { AppThunk } from './types'

interface WithStatus {
  readonly status: string
}

/**
 * How a request ended, for a screen that acts on it only while it is still there: between two of
 * its updates 'succeeded' or 'failed' once, when the slice's status has just become that type.
 */
export const outcomeBetween = (
  before: WithStatus,
  now: WithStatus,
  { success, failure }: OperationTypes,
): 'succeeded' | 'failed' | null => {
  if (before.status === now.status) return null
  if (now.status === success) return 'succeeded'
  return now.status === failure ? 'failed' : null
}

/**
 * Runs an action whose promise never rejects, and says whether it did what it should. Its slice
 * tells that at this very moment; later another action may have ended.
 */
export const hasWorked =
  (
    slice: 'contentState' | 'feedState' | 'leagueState',
    success: string,
    action: AppThunk<Promise<void>>,
  ) =>
  async (...[dispatch, getState]: Parameters<AppThunk>) => {
    await dispatch(action)
    return getState()[slice].status === success
  }
