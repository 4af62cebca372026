/*
 * Pins down the date helpers with the clock frozen at 13:20 local time on 8 March 2026, as months
 * count from zero. The expectations are worked out from that moment, so moving `NOW` also changes
 * the expected window and ages.
 */
import { DAY, MINUTE } from '@/util/durations'
import { calculateAge, compareDates, dayWindow, isInDateRange } from './dateRanges'

const NOW = new Date(2026, 2, 8, 13, 20)

beforeEach(() => jest.useFakeTimers({ now: NOW }))

test.each([
  ['between the start and the end is in the range', -1, 1, true],
  ['at the start isn’t in the range', 0, 1, false],
  ['at the end isn’t in the range', -1, 0, false],
  ['isn’t in a range without a valid end', -1, Number.NaN, false],
])('a moment %s', (_name, from, to, isIn) => {
  const [startDate, endDate] = [NOW.getTime() + from, NOW.getTime() + to]
  expect(isInDateRange({ endDate, startDate })).toBe(isIn)
})

test('`compareDates` is true for past dates and the next six days, but not for an invalid date', () => {
  // The days left are rounded up before the comparison with 7: exactly six days gives 6, one
  // minute more gives 7, and NaN fails the comparison.
  const ahead = [6 * DAY, 6 * DAY + MINUTE, -DAY, Number.NaN]
  expect(ahead.map((time) => compareDates(NOW.getTime() + time))).toEqual([
    true,
    false,
    true,
    false,
  ])
})

test('the day window starts with yesterday and ends with tomorrow', () => {
  expect(dayWindow()).toEqual({
    end: new Date(2026, 2, 10).toISOString(),
    start: new Date(2026, 2, 7).toISOString(),
  })
})

test('an age goes up on the birthday, not the day before', () => {
  const bornOn = (month: number, day: number) => calculateAge(new Date(2000, month, day))
  expect([bornOn(2, 8), bornOn(2, 9), bornOn(3, 1), bornOn(1, 20)]).toEqual([26, 25, 25, 26])
})
