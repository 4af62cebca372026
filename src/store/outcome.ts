import type { OperationTypes } from '@/util/actionTypes'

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
