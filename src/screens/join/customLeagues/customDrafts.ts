import type { JoinableLeague } from '@/domain/league/types'
import { groupBy, unique } from '@/util/values'
import type { DraftFormat } from '../joinLeague/draftChoice'

/** An empty text allows any value. */
export interface DraftFilter {
  readonly day: string
  readonly format: DraftFormat | ''
}

export const addNew = (held: readonly JoinableLeague[], leagues: readonly JoinableLeague[]) =>
  unique({ data: [...held, ...leagues], keyExtractor: ({ id }) => id })

const timeOf = ({ draftDateTime }: JoinableLeague) => draftDateTime ?? ''

/** The leagues that match the filter, grouped and sorted by draft time. */
export const groupByDraft = (leagues: readonly JoinableLeague[], { day, format }: DraftFilter) => {
  const wanted = leagues.filter(
    (league) => timeOf(league).startsWith(day) && (!format || league.draftFormat === format),
  )
  return [...groupBy(wanted, timeOf)].sort(([one], [other]) => (one < other ? -1 : 1))
}
