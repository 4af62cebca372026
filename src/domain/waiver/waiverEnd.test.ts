/*
 * Checks the text for pending claims, including the step into the next month and a player who
 * isn't on waivers.
 */
import { getWaiverEndDateText } from './waiverEnd'

test.each([
  ['waivers end on the day after `waiverEndDate`', '2024-09-17', 'Pending until Wed. Sep 18'],
  [
    'the time in `waiverEndDate` is ignored, even late on the last day of a month',
    '2024-10-31T23:30:00.000Z',
    'Pending until Fri. Nov 1',
  ],
  ['without waivers there is no text', null, ''],
])('%s', (_name, end, text) => expect(getWaiverEndDateText(end)).toBe(text))
