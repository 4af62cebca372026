/*
 * Checks suffixes by the last two digits: 111 leaves 11 and takes "th", while 101 leaves 1 and
 * takes "st".
 */
import { getOrdinalNumber, ordinal } from './numbers'

test.each([
  ['th', [11, 12, 13, 111, 0, 4]],
  ['st', [21, 101, '1']],
  ['nd', [2, 42]],
  ['rd', [3, 23]],
  ['', [2.5, 'x']],
])('numbers with the ordinal suffix "%s"', (suffix, numbers) => {
  expect(numbers.map(ordinal)).toEqual(numbers.map(() => suffix))
})

test('numbers are written with suffixes', () => {
  expect([22, 113, 0].map(getOrdinalNumber)).toEqual(['22nd', '113th', ''])
})
