/*
 * Checks that versions compare by number, with 1.10.0 above 1.9.0, and that unusable minimums are
 * ignored.
 */
import { isOutdated } from './isOutdated'

test.each([
  ['1.0.0', '1.0.1', true],
  ['1.10.0', '1.9.0', false],
  ['1.0.0', '1.0.0', false],
  ['1.0.0', '', false],
  ['1.0.0', 'soon', false],
])('version %s with the minimum "%s" is outdated: %s', (version, minimum, outcome) => {
  expect(isOutdated(version, minimum)).toBe(outcome)
})
