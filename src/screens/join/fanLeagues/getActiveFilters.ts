/*
 * Turns a query into the short texts of its active filters, each paired with the change that
 * removes it. An entry of `FILTERS` names its fields and computes its text from the whole query,
 * and entries with a falsy text are dropped. The results keep the order of the list.
 */
import { draftFormatDisplayNameEnum } from '@/screens/league/draftNames'
import { draftDayText } from '../draftDay'
import type { DirectoryQuery, QueryField } from './directoryQuery'

interface Filter {
  /** Fields that are cleared together. */
  readonly fields: readonly QueryField[]
  /** The filter's name, or an empty value if it isn't active. */
  readonly textOf: (query: DirectoryQuery) => string | false | undefined
}

const ticked = (field: QueryField, text: string): Filter => ({
  fields: [field],
  // Any truthy value counts as ticked, so "1" works like 1.
  textOf: (query) => Boolean(query[field]) && text,
})

const FILTERS: readonly Filter[] = [
  {
    fields: ['filterMinTeams', 'filterMaxTeams'],
    // Needs both limits: 4 and 20 give "4 - 20", but there is no text if one of them is empty.
    textOf: ({ filterMaxTeams, filterMinTeams }) =>
      Boolean(filterMinTeams && filterMaxTeams) && `${filterMinTeams} - ${filterMaxTeams}`,
  },
  {
    fields: ['filterDraftFormat'],
    // An automatic draft is named by the next entry instead.
    textOf: ({ filterDraftFormat, filterDraftType }) =>
      filterDraftType !== 'auto' && draftFormatDisplayNameEnum[String(filterDraftFormat)],
  },
  {
    fields: ['filterDraftType'],
    textOf: ({ filterDraftFormat, filterDraftType }) =>
      !filterDraftFormat && filterDraftType === 'auto' && 'Autopick',
  },
  ticked('filterPpr', 'PPR'),
  ticked('filterIdp', 'IDP'),
  ticked('filterKeeper', 'Keepers'),
  ticked('filterWaiverBudget', 'Waiver Budget'),
  ticked('filterMultipleQBs', '2QB'),
  ticked('filterWinnersLeague', 'Winners'),
  {
    fields: ['publishType'],
    textOf: ({ publishType }) => publishType === 'open' && 'Ready to Join',
  },
  {
    fields: ['filterDraftDate'],
    textOf: ({ filterDraftDate }) => draftDayText(String(filterDraftDate ?? ''), 'MMM d'),
  },
]

/** The active filters, each with the change that removes it. */
export const getActiveFilters = (query: DirectoryQuery) =>
  FILTERS.flatMap(({ fields, textOf }) => {
    const text = textOf(query)
    const without: DirectoryQuery = Object.fromEntries(fields.map((field) => [field, '']))
    // `flatMap` unwraps the single result and drops the empty array, so inactive filters leave no
    // gap.
    return text ? [{ text, without }] : []
  })
