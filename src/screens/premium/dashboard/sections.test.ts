/*
 * Checks the scroll ranges that `getRange` derives from measured places, with complete, missing
 * and contradictory measurements.
 */
import { getRange, type Places } from './sections'

/**
 * With a `start` of 52, the sections begin at 52, 652 and 952. The keys aren't in page order, so
 * the expected ranges follow from `SECTIONS` and not from the order of the keys.
 */
const MEASURED: Places = { offsets: { Lineup: 900, Trades: 600, Waivers: 0 }, start: 52 }

test.each<[string, Places, (readonly number[] | undefined)[]]>([
  [
    'each section ends where the next one starts',
    MEASURED,
    [
      [-99999, 652],
      [652, 952],
      [952, 99999],
    ],
  ],
  [
    'a section whose start or end is unknown has no range',
    { ...MEASURED, offsets: { Lineup: 900, Waivers: 0 } },
    [undefined, undefined, [952, 99999]],
  ],
  [
    'no section has a range while `start` is unknown',
    { ...MEASURED, start: undefined },
    [undefined, undefined, undefined],
  ],
  [
    'a section that ends before it starts, as it can during a new layout, has no range',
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
