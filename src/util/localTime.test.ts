/*
 * Checks zone abbreviations and the reading of texts as local time. Phoenix and Kolkata aren't in
 * the table of zones, so their times have no abbreviation. The "Z" of the second text is dropped:
 * 12:30 stays 12:30 and gets the local offset.
 */
import { runInTimeZone } from '@/testing/runInTimeZone'

const SCRIPT = `
  const time = require('./src/util/localTime')
  const date = new Date('2026-11-01T18:07:00Z')
  console.log(JSON.stringify([
    time.formattedTime({ date, showTimeZone: true }),
    time.toCurrentTimezoneString('2026-11-01T12:30:00.5Z'),
  ]))
`

// Summer time ends in the United States on November 1, 2026.
test.each([
  ['America/Chicago', '12:07 PM CT', '2026-11-01T12:30:00.5-06:00'],
  ['America/Phoenix', '11:07 AM', '2026-11-01T12:30:00.5-07:00'],
  ['Asia/Kolkata', '11:37 PM', '2026-11-01T12:30:00.5+05:30'],
])('in %s, a time is shown as %s, and a text is read as %s', (zone, shown, labelled) =>
  expect(runInTimeZone(zone, SCRIPT)).toEqual([shown, labelled]),
)
