/*
 * Checks date rules that depend on the current time, so a fake clock holds `NOW` during each test.
 * The expected values are offsets from that moment or local calendar days around it.
 */
import { calculateAge, compareDates, dayWindow, isInDateRange } from './dateRanges'
import { DAY, MINUTE } from './durations'

/**
 * Months count from 0, so this is March 8, 2026, when summer time begins in most of the United
 * States.
 */
const NOW = new Date(2026, 2, 8, 13, 20)

beforeEach(() => jest.useFakeTimers({ now: NOW }))
afterEach(() => jest.useRealTimers())

// Both ends are exclusive: one millisecond inside counts, the exact bound doesn't. NaN stands for
// an unknown end and fails each comparison.
test.each([
  ['between them', -1, 1, true],
  ['at the first', 0, 1, false],
  ['at the last', -1, 0, false],
  ['with an end that isn’t known', -1, Number.NaN, false],
])('a moment %s', (_name, from, to, isIn) => {
  const [startDate, endDate] = [NOW.getTime() + from, NOW.getTime() + to]
  expect(isInDateRange({ endDate, startDate })).toBe(isIn)
})

test('six days ahead is soon, and so is what has passed; no date isn’t', () => {
  const ahead = [6 * DAY, 6 * DAY + MINUTE, -DAY, Number.NaN]
  expect(ahead.map((time) => compareDates(NOW.getTime() + time))).toEqual([
    true,
    false,
    true,
    false,
  ])
})

// With a 23-hour day in the window, adding 72 hours to its start would give 1 AM on March 10, not
// midnight.
test('days count by the calendar, also where a clock change shortens one', () => {
  expect(dayWindow()).toEqual({
    end: new Date(2026, 2, 10).toISOString(),
    start: new Date(2026, 2, 7).toISOString(),
  })
})

// On March 8, someone born on April 1 is still 25 and someone born on February 20 is already 26,
// so the month has to count before the day.
test('who has his birthday tomorrow is as old as yesterday', () => {
  const bornOn = (month: number, day: number) => calculateAge(new Date(2000, month, day))
  expect([bornOn(2, 8), bornOn(2, 9), bornOn(3, 1), bornOn(1, 20)]).toEqual([26, 25, 25, 26])
})
