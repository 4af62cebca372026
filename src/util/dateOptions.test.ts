/*
 * Checks that a day without a time keeps its date in each listed zone, while a moment's label
 * shows local time. The zone cases pass a script as text to `runInTimeZone` and compare the JSON
 * that it prints; the other tests call the functions directly.
 */
import { runInTimeZone } from '@/testing/runInTimeZone'
import { dateOption, parseDateWithNoTime, timeOption } from './dateOptions'

const NOON = '2026-09-10T12:00:00Z'

const SCRIPT = `
  const { dateOption, parseDateWithNoTime, timeOption } = require('./src/util/dateOptions')
  const saved = dateOption(parseDateWithNoTime('2026-09-10'))
  console.log(JSON.stringify([saved.value, saved.label, timeOption('${NOON}').label]))
`

// Noon UTC is 2 AM in both Honolulu (UTC-10) and Kiritimati (UTC+14), but a day later in the
// second. Between these extremes, the saved day must not move.
test.each([
  ['America/New_York', '8:00 AM EDT'],
  ['Pacific/Honolulu', '2:00 AM HST'],
  ['Europe/London', '1:00 PM GMT+1'],
  ['Pacific/Kiritimati', '2:00 AM GMT+14'],
])('a saved date is the same day in %s, and times are local', (zone, time) => {
  expect(runInTimeZone(zone, SCRIPT)).toEqual(['2026-09-10', 'Thursday, Sep 10', time])
})

test('the value of a time option is the moment that the server saves', () => {
  expect(timeOption(new Date(NOON)).value).toBe('2026-09-10T12:00:00.000Z')
})

test.each([undefined, null, '', 'soon'])('%j gives an empty option', (nothing) => {
  expect(parseDateWithNoTime(nothing)).toBeNull()
  expect(dateOption(nothing)).toEqual({ value: '', label: '' })
  expect(timeOption(nothing)).toEqual({ value: '', label: '' })
})
