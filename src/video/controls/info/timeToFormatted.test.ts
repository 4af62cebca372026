/*
 * Checks clock texts for negative, fractional and long times, including a carried minute.
 */
import { timeToFormatted } from './timeToFormatted'

test.each([
  [-3, '00:00'],
  [5, '00:05'],
  [59.6, '01:00'],
  [95, '01:35'],
  [3600, '1:00:00'],
  [45296, '12:34:56'],
])('%d seconds read %s', (seconds, text) => expect(timeToFormatted(seconds)).toBe(text))
