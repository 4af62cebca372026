/*
 * Checks both directions of a field's text: from a value to the text with its unit, and from a
 * typed text back to a value that may or may not be a number.
 */
import { fieldText, isNumber, typedValue, unitOf } from './scoringField'

/**
 * The ids matter, because the unit depends on them: 5 is set in yards per point, 6 in points.
 */
const [PASSING_YARDS, TOUCHDOWNS] = [5, 6]

test.each([
  [PASSING_YARDS, '25', false, '25 yards per point'],
  [PASSING_YARDS, '1.0', false, '1.0 yard per point'],
  [TOUCHDOWNS, '1', false, '1 point'],
  [TOUCHDOWNS, '0', false, '0 points'],
  [TOUCHDOWNS, '', false, '- points'],
  [TOUCHDOWNS, '', true, ' points'],
])('stat %i worth "%s", focused: %s, reads "%s"', (statId, value, isFocused, text) => {
  expect(fieldText({ isFocused, unit: unitOf(statId, value), value })).toBe(text)
})

// Only whitespace ends the value: "2 3" is cut to "2", while "1,5" stays whole and is refused.
test.each([
  ['-2.5 points', '-2.5', true],
  ['.5 points', '.5', true],
  ['3. points', '3.', true],
  [' points', '', true],
  ['2 3 points', '2', true],
  ['- points', '-', false],
  ['1,5 points', '1,5', false],
  ['1.2.3 points', '1.2.3', false],
])('the text "%s" has the value "%s", which counts as a number: %s', (text, value, isAccepted) => {
  expect(typedValue(text)).toBe(value)
  expect(isNumber(value)).toBe(isAccepted)
})
