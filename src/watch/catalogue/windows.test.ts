/*
 * Checks the time windows against dates built in the device's time zone, so that the expected
 * values aren't tied to UTC.
 */
import { aroundGameDay, daysFrom, hoursAround } from './windows'

const at = (...parts: [number, number, number, number?, number?]) =>
  new Date(...parts).toISOString()

test('time windows are whole hours or days in the device’s time zone', () => {
  // Many time zones have a clock change during these days.
  const now = new Date(2025, 9, 26, 13, 20, 7).getTime()
  // 13:20 falls back to 13:00, and six hours either way give 07:00 and 19:00.
  expect(hoursAround(now, -6, 6)).toEqual({
    endTime: at(2025, 9, 26, 19),
    startTime: at(2025, 9, 26, 7),
  })
  // Months count from 0, so eight days after 26 October is 3 November, written as month 10.
  expect(daysFrom(now, 8)).toEqual({ endTime: at(2025, 10, 3), startTime: at(2025, 9, 26) })
})

test('west of Greenwich, the Brivio channel’s two days start at 23:00 UTC', () => {
  // An offset of 240 minutes stands for UTC-4: 23 - 240 / 60 = 19, so the window starts at 19:00
  // on the day before.
  const offset = jest.spyOn(Date.prototype, 'getTimezoneOffset').mockReturnValue(240)
  const { endTime, startTime } = aroundGameDay(new Date(2025, 9, 5, 13).getTime())
  offset.mockRestore()
  expect([startTime, endTime]).toEqual([at(2025, 9, 4, 19), at(2025, 9, 6, 19)])
})
