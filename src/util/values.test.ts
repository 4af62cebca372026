/*
 * Checks the edge cases of the helpers for numbers and lists: empty ranges, repeated keys, missing
 * bounds and missing values.
 */
import { clamp, format, range, unique } from './values'

// `range(3, 1)` has a length of -1, raised to 0; NaN passes through `Math.max` and becomes 0 by
// the `|| 0` after it.
test('ranges include both ends and may be empty', () => {
  expect([range(1, 3), range(1, 1), range(3, 1), range(1, Number.NaN)]).toEqual([
    [1, 2, 3],
    [1],
    [],
    [],
  ])
})

test('`unique` keeps the first item of each key', () => {
  const data = [{ id: 1 }, { id: 2 }, { id: 1 }, { id: 3 }]
  expect(unique({ data, keyExtractor: ({ id }) => id })).toEqual([data[0], data[1], data[3]])
})

test('a number is limited to its bounds; missing or reversed bounds throw an error', () => {
  expect([clamp(5, { min: 1 }), clamp(0, { min: 1 }), clamp(5, { max: 3 })]).toEqual([5, 1, 3])
  expect(() => clamp(1, {})).toThrow('Range: undefined')
  expect(() => clamp(1, { min: 4, max: 2 })).toThrow(
    'minimum value should not exceed maximum value',
  )
})

// The comma depends on the language of the machine that runs the test.
test('numbers are written with commas; a missing one stays missing', () => {
  expect([format(12345), format(null)]).toEqual(['12,345', null])
})
