/*
 * Checks that the two dates made from the time of a decision name the right day, although one is
 * read in UTC and the other in the user's own zone. For example, 01:30 UTC on October 26 is still
 * the evening of October 25 in New York.
 */
import { DAY } from '@/util/durations'
import { dayOfDecision, lastDayOnWaivers } from './waiverRuns'

const dayIn = (timeZone: string, time: number | string) =>
  new Intl.DateTimeFormat('en-CA', { dateStyle: 'short', timeZone }).format(new Date(time))

test.each([
  ['in the morning', '2026-10-25T13:00:00Z', '2026-10-25'],
  ['in the evening', '2026-10-26T01:30:00Z', '2026-10-25'],
  ['after midnight in New York', '2026-10-26T05:30:00Z', '2026-10-26'],
  ['in the evening after the clocks changed', '2026-11-02T04:30:00Z', '2026-11-01'],
])(
  'claims that are decided %s are pending until the day in the waiver report',
  (_name, at, day) => {
    const endsAt = Date.parse(at)
    // The app shows the day after this one, which it reads in UTC.
    expect(dayIn('UTC', Date.parse(lastDayOnWaivers(endsAt)) + DAY)).toBe(day)
    // Noon in New York is nine in the morning in Los Angeles, so both zones show the same date.
    for (const zone of ['America/New_York', 'America/Los_Angeles']) {
      expect(dayIn(zone, dayOfDecision(endsAt))).toBe(day)
    }
  },
)
