import type { RootState } from '@/store/types'

/**
 * For a load of lineups, before it is sent: the function that it gives tells what the league has
 * changed of them since, which the reply may still show as it was.
 */
export const watchRosterChanges = (getState: () => RootState) => {
  const changes = () => getState().teamRosterState.changes ?? []
  const known = changes().length
  return () => {
    const since = changes().slice(known)
    return since.length ? since : undefined
  }
}
