/*
 * Checks the wording of `timeSince` at and between its limits, against a fixed `NOW`. Ages are
 * given in seconds.
 */
import { timeSince } from './timeSince'

const NOW = Date.parse('2031-09-14T17:00:00Z')
const MINUTE = 60
const HOUR = 3600
const DAY = 86400

// Units are rounded down: 150 seconds are 2.5 minutes, so "2 mins ago". A time in the future has a
// negative age, which falls under the first limit.
test.each([
  [-HOUR, 'just now'],
  [1.9, 'just now'],
  [2, '2 secs ago'],
  [45, '45 secs ago'],
  [MINUTE, 'a min ago'],
  [150, '2 mins ago'],
  [HOUR, 'an hr ago'],
  [5 * HOUR, '5 hrs ago'],
  [DAY, 'a day ago'],
  [2 * DAY, '2 days ago'],
  [40 * DAY, '40 days ago'],
])('%d seconds: %s', (seconds, words) => {
  expect(timeSince(new Date(NOW - seconds * 1000).toISOString(), NOW)).toBe(words)
})

// An invalid time is replaced by `now`, so its age is 0.
test.each([
  ['no time', undefined, ''],
  ['an invalid time', 'yesterday-ish', 'just now'],
])('the text for %s', (_name, time, words) => {
  expect(timeSince(time, NOW)).toBe(words)
})
