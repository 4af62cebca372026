/*
 * Checks a card's motion at fixed scroll offsets, with 40 of content above it, a head of 10 and a
 * hold of 100.
 */
import { Animated } from 'react-native'
import { cardMotion } from './cardMotion'

const valuesAt = (y: number, collapse: number) => {
  const measures = {
    collapse: new Animated.Value(collapse),
    heightAbove: new Animated.Value(40),
    scrollOffset: new Animated.Value(y),
  }
  const motion = cardMotion(measures, 10, 100)
  // Animated values turn into their current numbers in JSON.
  return JSON.parse(JSON.stringify(motion))
}

// At 170 the page is 130 past the content and 20 past the hold's end at 110, so 20 has collapsed.
test.each([
  ['has just reached the top', 50, 40, { collapsed: 0, expanded: 0, shift: 0 }],
  ['stays at the top', 100, 40, { collapsed: 0, expanded: 0.5, shift: 50 }],
  ['has widened', 150, 40, { collapsed: 0, expanded: 1, shift: 100 }],
  ['is collapsing', 170, 40, { collapsed: 20, expanded: 1, shift: 100 }],
  ['has collapsed, and stays at the top', 290, 40, { collapsed: 40, expanded: 1, shift: 200 }],
  ['is too short to collapse', 250, 0, { collapsed: 0, expanded: 1, shift: 200 }],
])('the motion of a card that %s', (_name, y, collapse, values) => {
  expect(valuesAt(y, collapse)).toEqual(values)
})
