/*
 * Checks that `zoneClock` converts moments to local times and back, with extra rows for the nights
 * when the clocks change. Local times are written with a Z because the clock returns them as dates
 * to be read in UTC.
 */
import { zoneClock } from './zoneClock'

test.each([
  ['New York in winter', 'America/New_York', '2026-12-23T12:00Z', '2026-12-23T07:00Z', -300],
  ['New York in summer', 'America/New_York', '2026-07-04T02:30Z', '2026-07-03T22:30Z', -240],
  ['midnight', 'America/Los_Angeles', '2026-12-23T08:00Z', '2026-12-23T00:00Z', -480],
  ['a half-hour offset', 'Asia/Kolkata', '2026-12-31T18:30Z', '2027-01-01T00:00Z', 330],
])(
  '%s: a moment is converted to the zone’s local time and back',
  (_name, zone, at, shown, offset) => {
    const clock = zoneClock(zone)
    const moment = new Date(at)
    expect(clock.read(moment)).toEqual(new Date(shown))
    expect(clock.offset(moment)).toBe(offset)
    expect(clock.momentOf(new Date(shown))).toEqual(moment)
  },
)

// At 02:30 in March neither offset reproduces the time, so the old one, -480 minutes, gives
// 10:30Z. At 01:30 in November the old offset, -420, already fits and gives 08:30Z, the first of
// the two moments.
test.each([
  ['the last minute before summer time', '2026-03-08T01:59Z', '2026-03-08T09:59Z'],
  ['a time in the skipped hour', '2026-03-08T02:30Z', '2026-03-08T10:30Z'],
  ['the first minute of summer time', '2026-03-08T03:00Z', '2026-03-08T10:00Z'],
  ['a time in the repeated hour', '2026-11-01T01:30Z', '2026-11-01T08:30Z'],
  ['the first minute after the repeated hour', '2026-11-01T02:00Z', '2026-11-01T10:00Z'],
])('a local time in Los Angeles is converted to its moment: %s', (_name, shown, moment) => {
  expect(zoneClock('America/Los_Angeles').momentOf(new Date(shown))).toEqual(new Date(moment))
})

test('midnight may be written as 24:00', () => {
  // Taken before the spy replaces it, or the mock would call itself without end.
  const { formatToParts } = Intl.DateTimeFormat.prototype
  jest.spyOn(Intl.DateTimeFormat.prototype, 'formatToParts').mockImplementation(function (
    this: Intl.DateTimeFormat,
    moment,
  ) {
    const parts = formatToParts.call(this, moment)
    return parts.map((part) => (part.type === 'hour' ? { ...part, value: '24' } : part))
  })
  // The mock turns every hour into 24, which is right only for a moment between 00:00 and 01:00.
  // Without the remainder by 24, the offset would be 1440, a whole day.
  expect(zoneClock('UTC').offset(new Date('2026-12-23T00:15Z'))).toBe(0)
})
