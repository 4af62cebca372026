import { autoDraftOption, momentOfAutoDraft } from './autoDraftDay'

// In New Zealand both moments fall on other days in winter.
test.each([
  ['2026-09-05', '2026-09-05T10:00:00.000Z', 'Saturday, Sep 5'],
  ['2026-12-05', '2026-12-05T11:00:00.000Z', 'Saturday, Dec 5'],
])('the automatic draft of %s is called by that day everywhere', (day, moment, label) => {
  const held = momentOfAutoDraft(day)
  expect(held?.toISOString()).toBe(moment)
  expect(held && autoDraftOption(held)).toEqual({ label, value: day })
})
