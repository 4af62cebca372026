/*
 * Checks comma grouping, which leaves the sign and the fraction alone, and years in words, where
 * zero digits add nothing.
 */
import { convertYearNumberToWords, formattedNumber } from './numbers'

test('numbers are written with commas and in words', () => {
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
