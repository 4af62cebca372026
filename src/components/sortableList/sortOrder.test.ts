/*
 * Tests the arithmetic of a drag on four rows, without drawing any: the final order, the place for
 * a given distance, and the limits of that distance.
 */
import { givesWay, keepInside, moveRow, placeAfterDrag } from './sortOrder'

const ORDER = ['a', 'b', 'c', 'd']
const HEIGHTS = [40, 60, 40, 40]

test.each([
  ['the third row to the top', 2, 0, 'cabd'],
  ['the first row to the end', 0, 3, 'bcda'],
  ['a row to its own place', 1, 1, 'abcd'],
])('the order after moving %s', (_name, from, to, order) => {
  expect(moveRow(ORDER, from, to).join('')).toBe(order)
  // What the user sees during the drag must match the order after it. With row 2 going to 0, a and
  // b shift to 1 and 2, c takes 0 and d stays: "cabd".
  const shown = ORDER.map((key, place) => ({
    key,
    place: place === from ? to : place + givesWay(place, from, to),
  }))
  shown.sort((one, other) => one.place - other.place)
  expect(shown.map(({ key }) => key).join('')).toBe(order)
})

// Exactly half of a row isn't enough. For 81, the 60 of the next row leave 21, just over half of
// the 40 after it, so the place is 2.
test.each([
  ['by no distance', 0, 0, 0],
  ['to the middle of the next row', 0, 30, 0],
  ['past the middle of the next row', 0, 31, 1],
  ['past two rows', 0, 81, 2],
  ['up past a tall row', 2, -31, 1],
  ['far above the list', 3, -900, 0],
  ['far below the list', 1, 900, 3],
])('the new place of a row dragged %s', (_name, from, distance, place) => {
  expect(placeAfterDrag(HEIGHTS, from, distance)).toBe(place)
})

test('a row can’t be dragged out of its list', () => {
  // Row 1 has 40 above it and 40 + 40 below, hence -40 and 80.
  expect([-900, -20, 900].map((distance) => keepInside(HEIGHTS, 1, distance))).toEqual([
    -40, -20, 80,
  ])
})
