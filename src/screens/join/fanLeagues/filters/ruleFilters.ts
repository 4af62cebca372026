/*
 * Lists the rules that can be ticked for a league search, each with its query field and the values
 * for ticked and unticked. `getRuleFilters` picks the rows to show, and `isTicked` tells from a
 * query whether a row is ticked.
 */
import type { TextKey } from '@/i18n/TextKey'
import type { DirectoryQuery, QueryField } from '../directoryQuery'

interface RuleFilter {
  readonly description: TextKey
  readonly field: QueryField
  readonly isForWinners?: boolean
  /**
   * Has to be a value that `isTicked` takes as unticked, as it does null and the empty text.
   */
  readonly off: string | null
  readonly on: string | 1
  readonly testID?: string
  readonly title: string
  /** Key of the translated title. Default: `title` is shown. */
  readonly titleKey?: TextKey
}

const tick = { off: null, on: 1 } as const

/**
 * Each field may appear only once, as `RuleChoices` uses it as the React key.
 */
const RULES: readonly RuleFilter[] = [
  { ...tick, description: 'fanLeaguesScreen.pprDescription', field: 'filterPpr', title: 'PPR' },
  { ...tick, description: 'fanLeaguesScreen.idpDescription', field: 'filterIdp', title: 'IDP' },
  {
    ...tick,
    description: 'fanLeaguesScreen.keepersDescription',
    field: 'filterKeeper',
    title: 'Keepers',
  },
  {
    ...tick,
    description: 'fanLeaguesScreen.waiverBudgetDescription',
    field: 'filterWaiverBudget',
    title: 'Waiver Budget',
  },
  {
    ...tick,
    description: 'fanLeaguesScreen.multipleQuarterbacksDescription',
    field: 'filterMultipleQBs',
    title: 'Multiple Quarterbacks',
  },
  {
    ...tick,
    description: 'fanLeaguesScreen.winnersLeaguesDescription',
    field: 'filterWinnersLeague',
    isForWinners: true,
    title: 'Winners Leagues',
  },
  {
    description: 'fanLeaguesScreen.readyToJoinDescription',
    field: 'publishType',
    off: '',
    on: 'open',
    testID: 'READY_TO_JOIN_FILTER_CHECKBOX',
    title: 'Ready to Join',
    titleKey: 'fanLeaguesScreen.readyToJoin',
  },
]

/**
 * Users who haven't won a league get six of the seven rows, without "Winners Leagues". Their
 * default query has `filterWinnersLeague: false` instead.
 */
export const getRuleFilters = (isForWinner: boolean) =>
  RULES.filter(({ isForWinners }) => isForWinner || !isForWinners)

// The app sends 1, but the server may reply with another value, such as "1".
export const isTicked = ({ field, on }: RuleFilter, query: DirectoryQuery) =>
  on === 1 ? Boolean(query[field]) : query[field] === on
