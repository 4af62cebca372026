/*
 * Checks the phrases on a frozen clock, also where limits and rounding matter: 89.5 minutes is
 * past "an hour ago", and 2.6 days round to 3.
 */
import { DAY, HOUR, MINUTE } from '@/util/durations'
import { fromNow } from './timeAgo'

const NOW = Date.parse('2026-09-10T12:00:00Z')

beforeEach(() => jest.useFakeTimers({ now: NOW }))

test.each([
  [-30_000, 'a few seconds ago'],
  [60_000, 'a minute ago'],
  [89.5 * MINUTE, '2 hours ago'],
  [21 * HOUR, '21 hours ago'],
  [2.6 * DAY, '3 days ago'],
  [61 * DAY, '2 months ago'],
  [800 * DAY, '2 years ago'],
])('%d ms ago is "%s"', (passed, text) => expect(fromNow(NOW - passed)).toBe(text))
