import { wholePixels } from './cropArea'

test.each([
  ['the middle of a wide photo', { side: 500, x: 250, y: 0 }, { side: 500, x: 250, y: 0 }],
  ['a side slightly too long', { side: 500.4, x: 499.8, y: 0 }, { side: 500, x: 500, y: 0 }],
  ['an edge slightly outside', { side: 320.5, x: 679.7, y: -1e-9 }, { side: 321, x: 679, y: 0 }],
  ['a zoom beyond the last pixel', { side: 0.2, x: 999.9, y: 3 }, { side: 1, x: 999, y: 3 }],
])('%s is cut in whole pixels, inside the photo', (_name, measured, cut) => {
  expect(wholePixels(measured, { height: 500, width: 1000 })).toEqual(cut)
})
