import { MINUTE } from './durations'
import { timeAgo } from './timeAgo'

const NOW = Date.parse('2026-09-10T12:00:00Z')

beforeEach(() => jest.useFakeTimers({ now: NOW }))

test.each([
  [-30_000, 'less than a minute ago'],
  [5 * MINUTE, '5 minutes ago'],
])('%d ms ago is "%s"', (passed, text) => expect(timeAgo(NOW - passed)).toBe(text))
