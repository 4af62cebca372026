import { draftDayText } from '../../draftDay'
import type { DirectoryQuery } from '../directoryQuery'

/** The type of drafts without a date, and the value of "Undecided" in the dropdown. */
export const UNDECIDED = 'offline'

export const isUndecided = ({ filterDraftType }: DirectoryQuery) => filterDraftType === UNDECIDED

export const getDraftDay = (query: DirectoryQuery) =>
  String(query.filterDraftDate || (isUndecided(query) ? UNDECIDED : ''))

export const chooseDraftDay = (day: string): DirectoryQuery =>
  day === UNDECIDED
    ? { filterDraftDate: '', filterDraftType: UNDECIDED }
    : { filterDraftDate: day, filterDraftType: '' }

const labelOf = (day: string) => (day === UNDECIDED ? 'Undecided' : draftDayText(day))

/** The days to choose from. Before they have loaded, only the chosen one. */
export const getDraftDayOptions = (chosen: string, days: readonly string[] | undefined) =>
  [...new Set([...(days ? [UNDECIDED, ...days] : []), chosen])]
    .filter(Boolean)
    .map((day) => ({ label: labelOf(day), value: day }))
