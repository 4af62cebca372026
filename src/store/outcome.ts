import type { OperationTypes } from '@/util/actionTypes'
import type { AppThunk } from './types'

interface WithStatus {
  readonly status: string
}

/**
 * How a request ended, as a screen learns it between two updates: 'succeeded' or 'failed' once,
 * when the slice's status has just become the operation's success or failure type.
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
