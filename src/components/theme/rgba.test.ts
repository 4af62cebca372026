/*
 * Checks the exact CSS text that `rgba` returns: each pair of hex digits becomes a decimal
 * channel, so "AA" gives 170, and an opacity inside the colour is dropped.
 */
import { COLORS } from './colors'
import { rgba } from './rgba'

test.each([
  ['a tint of the palette', COLORS.CERULEAN, 0.16, 'rgba(0, 170, 204, 0.16)'],
  ['a colour without an opacity', COLORS.ALABASTER, undefined, 'rgb(247, 247, 247)'],
  ['an opacity of 0', COLORS.BLACK, 0, 'rgba(0, 0, 0, 0)'],
  ['lower case without "#"', '00aacc', 1, 'rgba(0, 170, 204, 1)'],
  ['a colour with an opacity of its own', '#FFFFFF80', 0.5, 'rgba(255, 255, 255, 0.5)'],
])('the CSS colour for %s', (_name, hex, alpha, color) => {
  expect(rgba(hex, alpha)).toBe(color)
})
