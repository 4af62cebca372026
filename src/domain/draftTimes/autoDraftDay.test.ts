import { autoDraftOption, momentOfAutoDraft } from './autoDraftDay'

// In some time zones these moments are on another day.
test.each([
  ['2026-09-05', '2026-09-05T10:00:00.000Z', 'Saturday, Sep 5'],
  ['2026-12-05', '2026-12-05T11:00:00.000Z', 'Saturday, Dec 5'],
])('the option for the automatic draft of %s has that date', (day, moment, label) => {
  const held = momentOfAutoDraft(day)
  expect(held?.toISOString()).toBe(moment)
  expect(held && autoDraftOption(held)).toEqual({ label, value: day })
})
