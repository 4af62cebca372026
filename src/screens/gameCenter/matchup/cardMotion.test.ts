import { Animated } from 'react-native'
import { cardMotion } from './cardMotion'

const valuesAt = (y: number, collapse: number) => {
  const motion = cardMotion(new Animated.Value(y), { collapse, hold: 100, top: 50 })
  return JSON.parse(JSON.stringify(motion))
}

test.each([
  ['below the top', 50, 40, { collapsed: 0, expanded: 0, shift: 0 }],
  ['staying at the top', 100, 40, { collapsed: 0, expanded: 0.5, shift: 50 }],
  ['widened', 150, 40, { collapsed: 0, expanded: 1, shift: 100 }],
  ['collapsing', 170, 40, { collapsed: 20, expanded: 1, shift: 100 }],
  ['collapsed, and staying at the top', 290, 40, { collapsed: 40, expanded: 1, shift: 200 }],
  ['too short to collapse', 250, 0, { collapsed: 0, expanded: 1, shift: 200 }],
])('the motion of a card %s', (_name, y, collapse, values) => {
  expect(valuesAt(y, collapse)).toEqual(values)
})
