import type { JoinableLeague } from '@/domain/league/types'
import type { DraftFormat } from '../joinLeague/draftChoice'

/** Empty texts stand for any. */
export interface DraftFilter {
  readonly day: string
  readonly format: DraftFormat | ''
}

export const addNew = (held: readonly JoinableLeague[], leagues: readonly JoinableLeague[]) => {
  const heldIds = new Set(held.map(({ id }) => id))
  return [...held, ...leagues.filter(({ id }) => !heldIds.has(id))]
}

/** The leagues that the filter lets through, by the moment of their draft. */
export const groupByDraft = (leagues: readonly JoinableLeague[], { day, format }: DraftFilter) => {
  const groups = new Map<string, JoinableLeague[]>()
  for (const league of leagues) {
    const time = league.draftDateTime ?? ''
    if (!time.startsWith(day) || (format && league.draftFormat !== format)) continue
    groups.set(time, [...(groups.get(time) ?? []), league])
  }
  return [...groups].sort(([one], [other]) => (one < other ? -1 : 1))
}
