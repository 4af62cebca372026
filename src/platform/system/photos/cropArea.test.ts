/*
 * Checks that `wholePixels` turns a measured square into whole pixels that stay inside a photo
 * 1000 pixels wide and 500 high.
 */
import { wholePixels } from './cropArea'

// In the third row the side 320.5 becomes 321, so `x` can be at most 1000 - 321 = 679, although
// 679.7 rounds to 680.
test.each([
  ['in the middle of a photo', { side: 500, x: 250, y: 0 }, { side: 500, x: 250, y: 0 }],
  ['slightly too large', { side: 500.4, x: 499.8, y: 0 }, { side: 500, x: 500, y: 0 }],
  ['slightly off the photo', { side: 320.5, x: 679.7, y: -1e-9 }, { side: 321, x: 679, y: 0 }],
  ['smaller than a pixel', { side: 0.2, x: 999.9, y: 3 }, { side: 1, x: 999, y: 3 }],
])('a square %s is cut in whole pixels, inside the photo', (_name, measured, cut) => {
  expect(wholePixels(measured, { height: 500, width: 1000 })).toEqual(cut)
})
