import type { RootState } from '@/store/types'

/**
 * Call this before loading lineups. The returned function lists the changes made since, which the
 * reply may not contain yet.
 */
export const watchRosterChanges = (getState: () => RootState) => {
  const changes = () => getState().teamRosterState.changes ?? []
  const known = changes().length
  return () => {
    const since = changes().slice(known)
    return since.length ? since : undefined
  }
}
