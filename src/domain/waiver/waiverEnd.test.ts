import { getWaiverEndDateText } from './waiverEnd'

test.each([
  ['a day', '2024-09-17', 'Pending until Wed. Sep 18'],
  [
    'the last of a month, late in the evening',
    '2024-10-31T23:30:00.000Z',
    'Pending until Fri. Nov 1',
  ],
  ['nothing', null, ''],
])('%s', (_name, end, text) => expect(getWaiverEndDateText(end)).toBe(text))
