import { formattedDate } from './dates'

const KICKOFF = new Date(2026, 9, 25, 13, 5)

test.each([
  ['a date', KICKOFF, 'Sun 1:05PM'],
  ['milliseconds', KICKOFF.getTime(), 'Sun 1:05PM'],
  ['a text with an offset', KICKOFF.toISOString(), 'Sun 1:05PM'],
  ['nothing', null, ''],
  ['an empty text', '', ''],
  ['a text that is no date', 'kickoff', ''],
])('%s is formatted by a pattern', (_name, value, text) => {
  expect(formattedDate(value, 'EEE h:mma')).toBe(text)
})

test('a "z" inside a quoted word isn’t a time zone', () => {
  expect(formattedDate(KICKOFF, "'Blitz at' h:mm")).toBe('Blitz at 1:05')
})
