/*
 * Checks the crop square, in pixels of the photo, after series of moves and zooms and after a
 * change of the area.
 */
import { CENTRED, type Change, getCropSquare, updateTransform } from './cropGeometry'

const phone = { height: 600, width: 375 }
const tall = { height: 375, width: 600 }
const wide = { area: phone, photo: { height: 500, width: 1000 } }
const square = { area: phone, photo: { height: 1000, width: 1000 } }

const cut = (changes: readonly Change[], frame: typeof wide) => {
  const placement = changes.reduce(
    (moved, change) => updateTransform(moved, change, frame),
    updateTransform(CENTRED, {}, frame),
  )
  const { side, x, y } = getCropSquare(placement, frame)
  // Adding 0 turns -0 into 0, which toEqual tells apart.
  return [side, x, y].map((pixels) => Math.round(pixels * 100) / 100 + 0)
}

// The wide photo is shown at 0.686 points per pixel, so moving back by 34.3 points gives x = 50.
// Doubling the zoom halves the side to 250.
test.each([
  ['that is wide and hasn’t been moved', [], wide, [500, 250, 0]],
  ['moved beyond its right edge', [{ dX: -9999, dY: 50 }], wide, [500, 500, 0]],
  ['moved back from its left edge', [{ dX: 9999 }, { dX: -34.3 }], wide, [500, 50, 0]],
  ['zoomed in to double size', [{ dScale: 2 }], wide, [250, 375, 125]],
  ['zoomed out as far as possible', [{ dScale: 0.01 }], square, [1000, 0, 0]],
  [
    'zoomed out at its edge, where the circle must stay covered',
    [{ dScale: 2 }, { dX: -9999, dY: -9999 }, { dScale: 0.5 }],
    wide,
    [500, 500, 0],
  ],
])('the right square is cropped from a photo %s', (_name, changes, frame, expected) => {
  expect(cut(changes, frame)).toEqual(expected)
})

// In the upright area the photo can move 343 points to the left, in the turned one just 216. The
// second updateTransform pulls it back, so the square ends at pixel 3000.
test('a photo moved to its edge still covers the circle after the device is turned', () => {
  const photo = { height: 1000, width: 3000 }
  const moved = updateTransform(CENTRED, { dX: -9999 }, { area: phone, photo })
  const turned = { area: { ...tall, height: 200 }, photo }
  const { side, x } = getCropSquare(updateTransform(moved, {}, turned), turned)
  expect(x + side).toBeLessThanOrEqual(3000.001)
})
