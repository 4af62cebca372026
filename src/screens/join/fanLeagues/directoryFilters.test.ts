import { chooseDraftDay, getDraftDay, getDraftDayOptions } from './filters/draftDays'
import { chooseDraftFormat, DRAFT_FORMATS, isDraftFormat } from './filters/draftFormats'
import { getFiltersInForce } from './filtersInForce'

const textsOf = (query: object) => getFiltersInForce(query).map(({ text }) => text)

test.each([
  ['nothing', { filterMaxTeams: null, filterWinnersLeague: false, searchQuery: 'ann' }, []],
  ['the whole range of sizes', { filterMaxTeams: 20, filterMinTeams: 4 }, ['4 - 20']],
  ['an automatic draft', { filterDraftFormat: '', filterDraftType: 'auto' }, ['Autopick']],
  [
    'a format without a date',
    { filterDraftFormat: 'auction', filterDraftType: 'offline' },
    ['Salary Cap'],
  ],
  [
    'rules and a day',
    { filterDraftDate: '2026-09-05', filterMultipleQBs: '1', filterPpr: 1, publishType: 'open' },
    ['PPR', '2QB', 'Ready to Join', 'Sep 5'],
  ],
])('%s is told', (_name, query, texts) => expect(textsOf(query)).toEqual(texts))

test('a lifted filter is lifted whole', () => {
  const [sizes] = getFiltersInForce({ filterMaxTeams: 12, filterMinTeams: 8 })
  expect(sizes?.without).toEqual({ filterMaxTeams: '', filterMinTeams: '' })
})

describe('the draft', () => {
  const formatNamed = (name: string) => DRAFT_FORMATS.filter(({ linkName }) => linkName === name)
  const choose = (name: string, query: object) =>
    Object.assign({}, query, ...formatNamed(name).map((format) => chooseDraftFormat(format, query)))

  const undecided = chooseDraftDay('offline')
  const day = chooseDraftDay('2026-09-05')
  test.each([
    ['nothing', {}, 'Any', ''],
    ['an undecided day', undecided, undefined, 'offline'],
    ['a format for an undecided day', choose('Standard', undecided), 'Standard', 'offline'],
    ['an automatic draft after that', choose('Autopick', undecided), 'Autopick', ''],
    ['a day after an automatic draft', { ...choose('Autopick', {}), ...day }, 'Any', '2026-09-05'],
    ['any format on a day', choose('Any', { ...choose('Salary Cap', day) }), 'Any', '2026-09-05'],
  ])('%s is shown as chosen', (_name, query, format, shownDay) => {
    const checked = DRAFT_FORMATS.filter((row) => isDraftFormat(row, query))
    expect(checked.map(({ linkName }) => linkName)).toEqual(format ? [format] : [])
    expect(getDraftDay(query)).toBe(shownDay)
  })

  test('the chosen day can be seen before the others have come', () => {
    const chosen = { label: 'Saturday, Sep 5, 2026', value: '2026-09-05' }
    expect(getDraftDayOptions('2026-09-05', undefined)).toEqual([chosen])
    expect(getDraftDayOptions('2026-09-05', ['2026-09-05'])).toEqual([
      { label: 'Undecided', value: 'offline' },
      chosen,
    ])
  })
})
