/*
 * Checks the ages at the limits of each unit, for a date in the future and without a valid date.
 */
import { storyAge } from './storyAge'

/**
 * Months count from 0 here, so 9 is October.
 */
const NOW = Date.UTC(2026, 9, 25, 22)

test.each([
  [-30, '0s'],
  [30, '30s'],
  [90, '1m'],
  [3599, '59m'],
  [3600, '1h'],
  [48 * 3600, '48h'],
])('a story published %d seconds ago is %s old', (seconds, age) => {
  expect(storyAge(new Date(NOW - seconds * 1000).toISOString(), NOW)).toBe(age)
})

test('a story without a valid date has no age', () => {
  expect([undefined, '', 'yesterday'].map((date) => storyAge(date, NOW))).toEqual(['', '', ''])
})
