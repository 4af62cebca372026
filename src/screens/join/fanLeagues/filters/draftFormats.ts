/*
 * Describes the rows of the draft format filter and converts between a row and the query. A row
 * stands for a pair of values, `filterDraftFormat` and `filterDraftType`. The type is shared with
 * the draft day filter, which stores "offline" there for an undecided day, so both reading and
 * writing the pair have to allow for that value.
 */
import type { TextKey } from '@/i18n/TextKey'
import type { DirectoryQuery } from '../directoryQuery'
import { isUndecided, UNDECIDED } from './draftDays'

interface DraftFormat {
  readonly description?: TextKey
  readonly format: string
  /**
   * Names the row in tracking and is its React key, so it has to be unique.
   */
  readonly linkName: string
  readonly testID: string
  readonly title: TextKey
  readonly type: string
}

/**
 * "Any" and "Autopick" share the empty format and differ in type. On an undecided day, "Standard"
 * gives the format "standard" with the type "offline" and still counts as chosen, since a row with
 * a format ignores the type.
 */
export const DRAFT_FORMATS: readonly DraftFormat[] = [
  {
    format: '',
    linkName: 'Any',
    testID: 'ANY_DRAFT_FORMAT_RADIO_BUTTON',
    title: 'leagueSettings.any',
    type: '',
  },
  {
    description: 'joinLeagueScreen.standardFormatDescription',
    format: 'standard',
    linkName: 'Standard',
    testID: 'STANDARD_DRAFT_FORMAT_RADIO_BUTTON',
    title: 'leagueRules.draftItems.draftFormatOptions.standard',
    type: '',
  },
  {
    description: 'joinLeagueScreen.salaryCapFormatDescription',
    format: 'auction',
    linkName: 'Salary Cap',
    testID: 'AUCTION_DRAFT_FORMAT_RADIO_BUTTON',
    title: 'leagueRules.draftItems.draftFormatOptions.auction',
    type: '',
  },
  {
    description: 'joinLeagueScreen.autoPickFormatDescription',
    format: '',
    linkName: 'Autopick',
    testID: 'AUTOPICK_DRAFT_FORMAT_RADIO_BUTTON',
    title: 'leagueRules.draftItems.draftFormatOptions.autopick',
    type: 'auto',
  },
]

/** Whether the row is the chosen one. Rows without a format are compared by type. */
export const isDraftFormat = ({ format, type }: DraftFormat, query: DirectoryQuery) =>
  format === (query.filterDraftFormat || '') &&
  (format !== '' || type === (query.filterDraftType || ''))

/** Keeps "Undecided" as the draft day, unless the draft is automatic. */
export const chooseDraftFormat = (
  { format, type }: DraftFormat,
  query: DirectoryQuery,
): DirectoryQuery => ({
  filterDraftFormat: format,
  filterDraftType: type || (isUndecided(query) ? UNDECIDED : ''),
})
