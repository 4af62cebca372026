/*
 * Feeds scroll offsets through the header's interpolation and compares the resulting shifts.
 */
import { Animated } from 'react-native'
import { headerSlide } from './headerSlide'

/**
 * An animated node serialises to its current value, so the JSON round trip yields a plain number.
 */
const shiftAt = (offset: number, path: Parameters<typeof headerSlide>[0]) => {
  const shift = new Animated.Value(offset).interpolate(headerSlide(path))
  return JSON.parse(JSON.stringify(shift))
}

// With `scrollEnd` 900 and height 68, leaving starts at 832, so offset 900 gives -68.
test.each([
  ['stays in view without `scrollEnd`', {}, { 0: -168, 100: -68, 168: 0, 4000: 0 }],
  ['leaves with `scrollEnd`', { scrollEnd: 900 }, { 0: -168, 168: 0, 832: 0, 900: -68 }],
  ['ignores a `scrollEnd` that is too small', { scrollEnd: 60 }, { 100: -68, 900: 0 }],
  ['arrives even if the content ends first', { scrollEnd: 200 }, { 100: -68, 168: 0, 178: -10 }],
])('the header %s', (_name, end, shifts) => {
  const path = { height: 68, scrollStart: 168, ...end }
  const offsets = Object.keys(shifts).map(Number)
  expect(Object.fromEntries(offsets.map((offset) => [offset, shiftAt(offset, path)]))).toEqual(
    shifts,
  )
})
