/*
 * Checks the width arithmetic of the stats table with plain data and no rendering: estimated and
 * measured widths, widening, the texts to measure, and the choice of columns for a scroll offset.
 */
import {
  fillWidth,
  getBandStart,
  getColumns,
  getColumnsInBand,
  getHeaderTexts,
} from './columnWidths'

/**
 * GP is short, so it gets the minimum: 56 + 34 = 90. PASS YDS has 8 letters: 8 × 8 + 34 = 98.
 */
const general = { title: 'Passing', list: ['1', '5'] }
/**
 * The title has 11 characters and needs 11 × 8 + 34 = 122, more than its only column would take.
 */
const extraPoint = { title: 'Extra Point', list: ['33'] }
const premium = { title: 'V+', list: ['valueBasedRank'] }

test.each([
  ['estimates widths by the number of letters', general, {}, [90, 98]],
  ['uses measured widths', general, { 'PASS YDS': 70.5, GP: 12 }, [90, 104.5]],
  ['counts a width of 0 as not measured', general, { 'PASS YDS': 0 }, [90, 98]],
  ['widens the first column for a long title', extraPoint, {}, [122]],
  [
    'widens only the first of several columns',
    { title: 'Special Teams of the league', list: ['1', '1'] },
    {},
    [160, 90],
  ],
  [
    'gives a column without a header the smallest width',
    { title: 'X', list: ['unknown'] },
    {},
    [90],
  ],
  ['keeps the adaptive rank narrow', premium, { AR: 80, 'V+': 200 }, [54]],
])('`getColumns` %s', (_name, group, widths, columns) => {
  expect(getColumns([group], widths).map(({ width }) => width)).toEqual(columns)
})

test.each([
  ['share the remaining width of a wide window', 442, [54, 190, 198]],
  ['keep their widths if they fill the window', 242, [54, 90, 98]],
  ['keep their widths if the window is too narrow', 100, [54, 90, 98]],
])('columns %s', (_name, room, columns) => {
  // The widths add up to 242. A room of 442 leaves 200, or 100 for each of the two columns that
  // can grow; the adaptive rank stays at 54.
  const found = fillWidth(getColumns([premium, general], {}), room)
  expect(found.map(({ width }) => width)).toEqual(columns)
})

test('every header is measured once', () => {
  expect(getHeaderTexts([general, { title: 'Rushing', list: ['1', 'unknown'] }])).toEqual([
    'PASSING',
    'RUSHING',
    'GP',
    'PASS YDS',
  ])
})

test('a row draws columns at least partly in view, and follows scrolling in steps of 90', () => {
  const columns = Array.from({ length: 10 }, (_, index) => ({
    key: String(index),
    statId: String(index),
    width: 90,
  }))
  const drawn = (offsetX: number) =>
    getColumnsInBand(columns, 264, { offsetX, viewportWidth: 450 }).map(({ left }) => left)
  expect(drawn(0)).toEqual([264, 354, 444])
  expect(drawn(180)).toEqual([264, 354, 444, 534, 624])
  // The first column ends exactly at 354 and the one at 804 starts exactly at the right edge, 354
  // + 450, so both are left out.
  expect(drawn(354)).toEqual([354, 444, 534, 624, 714])
  expect([0, 89, 90, 200].map(getBandStart)).toEqual([0, 0, 90, 180])
})
