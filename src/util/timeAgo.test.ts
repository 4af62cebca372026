/*
 * Checks the wording of elapsed times under a frozen clock, then in New York's time zone on the
 * night when summer time ends. The second table runs through a script with its own `Date.now`,
 * because fake timers here don't reach it.
 */
import { runInTimeZone } from '@/testing/runInTimeZone'
import { MINUTE } from './durations'
import { timeAgo } from './timeAgo'

const NOW = Date.parse('2026-09-10T12:00:00Z')

beforeEach(() => jest.useFakeTimers({ now: NOW }))

test.each([
  [-30_000, 'less than a minute ago'],
  [5 * MINUTE, '5 minutes ago'],
])('%d ms ago is "%s"', (passed, text) => expect(timeAgo(NOW - passed)).toBe(text))

// On November 1, 2026, clocks in New York go back from 2:00 to 1:00 at 06:00 UTC.
test.each([
  ['05:45', '06:15', '30 minutes ago'],
  ['05:00', '07:00', 'about 2 hours ago'],
])('in the night when summer time ends, %s is at %s "%s"', (posted, now, text) => {
  // 05:45Z reads 1:45 in New York and 06:15Z reads 1:15, so a difference of local clock times
  // would put the post in the future.
  const script = `
    Date.now = () => Date.parse('2026-11-01T${now}Z')
    const { timeAgo } = require('./src/util/timeAgo')
    console.log(JSON.stringify(timeAgo('2026-11-01T${posted}Z')))
  `
  expect(runInTimeZone('America/New_York', script)).toBe(text)
})
