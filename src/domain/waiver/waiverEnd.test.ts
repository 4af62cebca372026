import { getWaiverEndDateText } from './waiverEnd'

test.each([
  ['a day', '2024-09-17', 'Pending until Wed. Sep 18'],
  [
    'the last day of a month, late in the evening',
    '2024-10-31T23:30:00.000Z',
    'Pending until Fri. Nov 1',
  ],
  ['no waivers', null, ''],
])('text for the end of waivers: %s', (_name, end, text) =>
  expect(getWaiverEndDateText(end)).toBe(text),
)
