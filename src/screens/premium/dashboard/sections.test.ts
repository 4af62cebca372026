import { getRange, type Places } from './sections'

const MEASURED: Places = { offsets: { Lineup: 900, Trades: 600, Waivers: 0 }, start: 52 }

test.each<[string, Places, (readonly number[] | undefined)[]]>([
  [
    'each section up to the next one',
    MEASURED,
    [
      [-99999, 652],
      [652, 952],
      [952, 99999],
    ],
  ],
  [
    'none whose end is not known',
    { ...MEASURED, offsets: { Lineup: 900, Waivers: 0 } },
    [undefined, undefined, [952, 99999]],
  ],
  [
    'none before the header has been measured',
    { ...MEASURED, start: undefined },
    [undefined, undefined, undefined],
  ],
  [
    'none that ends before it begins, while the page is laid out anew',
    { ...MEASURED, offsets: { ...MEASURED.offsets, Trades: 950 } },
    [[-99999, 1002], undefined, [952, 99999]],
  ],
])('%s', (_name, places, ranges) => {
  expect([
    getRange(places, 'Waivers'),
    getRange(places, 'Trades'),
    getRange(places, 'Lineup'),
  ]).toEqual(ranges)
})
