/*
 * Checks that dates, milliseconds and texts format alike, that unusable input gives an empty text,
 * and when a day ends. `KICKOFF` is built from local fields, so the expected texts hold in
 * whatever zone the tests run.
 */
import { dayEndsAt, formattedDate } from './dates'

const KICKOFF = new Date(2026, 9, 25, 13, 5)

test.each([
  ['a date is formatted', KICKOFF, 'Sun 1:05PM'],
  ['milliseconds are formatted', KICKOFF.getTime(), 'Sun 1:05PM'],
  ['a text with a time zone is formatted', KICKOFF.toISOString(), 'Sun 1:05PM'],
  ['a missing date gives an empty text', null, ''],
  ['an empty text stays empty', '', ''],
  ['a text that isn’t a date gives an empty text', 'kickoff', ''],
])('%s', (_name, value, text) => {
  expect(formattedDate(value, 'EEE h:mma')).toBe(text)
})

// The pattern's quoted parts are matched before runs of "z" and pass through unchanged.
test('a "z" inside a quoted word isn’t a time zone', () => {
  expect(formattedDate(KICKOFF, "'Blitz at' h:mm")).toBe('Blitz at 1:05')
})

// Midnight in Hawaii is 10:00 UTC, so November 25 ends there at 10:00 UTC on the 26th.
test('a day ends when it has ended in Hawaii', () => {
  expect(new Date(dayEndsAt('2026-11-25')).toISOString()).toBe('2026-11-26T10:00:00.000Z')
  expect(dayEndsAt('')).toBeNaN()
})
