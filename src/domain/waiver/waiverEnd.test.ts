import { getWaiverEndDateText } from './waiverEnd'

test.each([
  ['a claim is pending until the next day', '2024-09-17', 'Pending until Wed. Sep 18'],
  [
    'the day after the last of a month is the first of the next, even late in the evening',
    '2024-10-31T23:30:00.000Z',
    'Pending until Fri. Nov 1',
  ],
  ['without waivers there is no text', null, ''],
])('%s', (_name, end, text) => expect(getWaiverEndDateText(end)).toBe(text))
