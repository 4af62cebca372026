/*
 * Tests how the fan league filters turn into a query and back into texts, checked rows and
 * dropdown options. The first table feeds queries to `getActiveFilters` and compares only the
 * texts. The draft tests lay the changes from `chooseDraftDay` and `chooseDraftFormat` over one
 * another, then read the result back with `isDraftFormat` and `getDraftDay`. No store or server
 * takes part.
 */
import { chooseDraftDay, getDraftDay, getDraftDayOptions } from './filters/draftDays'
import { chooseDraftFormat, DRAFT_FORMATS, isDraftFormat } from './filters/draftFormats'
import { getActiveFilters } from './getActiveFilters'

const textsOf = (query: object) => getActiveFilters(query).map(({ text }) => text)

// The texts come in the order of the filter list, not of the query's fields: `filterDraftDate`
// stands first in the last query, but "Sep 5" comes last.
test.each([
  [
    'a search text isn’t shown as a filter',
    { filterMaxTeams: null, filterWinnersLeague: false, searchQuery: 'ann' },
    [],
  ],
  ['the league sizes are one filter', { filterMaxTeams: 20, filterMinTeams: 4 }, ['4 - 20']],
  [
    'an automatic draft is shown as "Autopick"',
    { filterDraftFormat: '', filterDraftType: 'auto' },
    ['Autopick'],
  ],
  [
    'an undecided draft day isn’t shown as a filter',
    { filterDraftFormat: 'auction', filterDraftType: 'offline' },
    ['Salary Cap'],
  ],
  [
    'rules and a draft day are shown by short names',
    { filterDraftDate: '2026-09-05', filterMultipleQBs: '1', filterPpr: 1, publishType: 'open' },
    ['PPR', '2QB', 'Ready to Join', 'Sep 5'],
  ],
])('%s', (_name, query, texts) => expect(textsOf(query)).toEqual(texts))

test('removing a filter clears all of its fields', () => {
  const [sizes] = getActiveFilters({ filterMaxTeams: 12, filterMinTeams: 8 })
  expect(sizes?.without).toEqual({ filterMaxTeams: '', filterMinTeams: '' })
})

describe('draft filters', () => {
  const formatNamed = (name: string) => DRAFT_FORMATS.filter(({ linkName }) => linkName === name)
  // Later sources win in `Object.assign`, so the format's two fields replace those of `query`,
  // while its `filterDraftDate` stays.
  const choose = (name: string, query: object) =>
    Object.assign({}, query, ...formatNamed(name).map((format) => chooseDraftFormat(format, query)))

  const undecided = chooseDraftDay('offline')
  const day = chooseDraftDay('2026-09-05')
  test.each([
    ['no filter', {}, 'Any', ''],
    ['an undecided day', undecided, undefined, 'offline'],
    ['a format for an undecided day', choose('Standard', undecided), 'Standard', 'offline'],
    ['an automatic draft, without a day', choose('Autopick', undecided), 'Autopick', ''],
    [
      'a day in place of an automatic draft',
      { ...choose('Autopick', {}), ...day },
      'Any',
      '2026-09-05',
    ],
    ['any format on a day', choose('Any', { ...choose('Salary Cap', day) }), 'Any', '2026-09-05'],
  ])('the filters screen shows the choice of %s', (_name, query, format, shownDay) => {
    const checked = DRAFT_FORMATS.filter((row) => isDraftFormat(row, query))
    // An undecided day without a format checks no row: its type "offline" matches neither the
    // empty type of "Any" nor the "auto" of "Autopick".
    expect(checked.map(({ linkName }) => linkName)).toEqual(format ? [format] : [])
    expect(getDraftDay(query)).toBe(shownDay)
  })

  test('the chosen day is an option even before the other days have loaded', () => {
    const chosen = { label: 'Saturday, Sep 5, 2026', value: '2026-09-05' }
    expect(getDraftDayOptions('2026-09-05', undefined)).toEqual([chosen])
    // The chosen day is among the loaded days here, yet it is listed only once.
    expect(getDraftDayOptions('2026-09-05', ['2026-09-05'])).toEqual([
      { label: 'Undecided', value: 'offline' },
      chosen,
    ])
  })
})
