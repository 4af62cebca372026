import { formatDate, parseDate } from './dates'

const KICKOFF = new Date(2026, 9, 25, 13, 5)

test.each([
  ['a date', KICKOFF, 'Sun 1:05PM'],
  ['milliseconds', KICKOFF.getTime(), 'Sun 1:05PM'],
  ['a text with an offset', KICKOFF.toISOString(), 'Sun 1:05PM'],
  ['nothing', null, ''],
  ['an empty text', '', ''],
  ['a text that is no date', 'kickoff', ''],
])('writes %s by a pattern', (_name, value, text) => {
  expect(formatDate(value, 'EEE h:mma')).toBe(text)
})

test('reads a text by its own pattern, and nothing else', () => {
  const pattern = 'EEE MMM dd HH:mm:ss xx yyyy'
  const sent = parseDate('Sun Oct 25 13:05:00 -0400 2026', pattern)
  expect(sent?.toISOString()).toBe('2026-10-25T17:05:00.000Z')
  expect(parseDate('25.10.2026', pattern)).toBeNull()
})
