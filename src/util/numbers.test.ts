import { formattedNumber, getOrdinalNumber, ordinal } from './numbers'
import { convertYearNumberToWords } from './yearInWords'

test.each([
  ['th', [11, 12, 13, 111, 0, 4]],
  ['st', [21, 101, '1']],
  ['nd', [2, 42]],
  ['rd', [3, 23]],
  ['', [2.5, 'x']],
])('numbers with the ordinal suffix "%s"', (suffix, numbers) => {
  expect(numbers.map(ordinal)).toEqual(numbers.map(() => suffix))
})

test('numbers are written with suffixes, with commas and in words', () => {
  expect([22, 113, 0].map(getOrdinalNumber)).toEqual(['22nd', '113th', ''])
  expect([1234567.8912, -1234, 999].map(formattedNumber)).toEqual([
    '1,234,567.8912',
    '-1,234',
    '999',
  ])
  expect([2024, 1999, 2010, 2000, 0].map(convertYearNumberToWords)).toEqual([
    'two thousand twenty four',
    'one thousand nine hundred ninety nine',
    'two thousand ten',
    'two thousand',
    '',
  ])
})
