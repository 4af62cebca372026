import { Animated } from 'react-native'
import { headerMotion } from './headerMotion'

/** Where the tab bar stands on the card, and what can be seen. */
const look = (adHeight: number, scrolled: number) => {
  const y = new Animated.Value(scrolled)
  const motion = headerMotion(y, adHeight)
  const partAt = (part: Exclude<keyof typeof motion, 'path'>) =>
    Number(JSON.stringify(motion[part]))
  return {
    rank: partAt('rank'),
    tabs: 264 - scrolled + partAt('shift'),
    title: partAt('title'),
    titleGround: partAt('titleGround'),
  }
}

test.each([
  ['at rest', 58, 0, { rank: 1, tabs: 264, title: 0, titleGround: 0 }],
  ['the ad scrolls away first', 58, 58, { rank: 1, tabs: 264, title: 0, titleGround: 0 }],
  ['then the tabs move', 58, 59, { rank: 0, tabs: 263, title: 0, titleGround: 0 }],
  ['the header fades', 58, 194, { rank: 0, tabs: 128, title: 0, titleGround: 1 }],
  ['the title is left', 58, 274, { rank: 0, tabs: 48, title: 1, titleGround: 1 }],
  ['and stays', 58, 900, { rank: 0, tabs: 48, title: 1, titleGround: 1 }],
  ['without an ad the tabs move at once', 0, 1, { rank: 0, tabs: 263, title: 0, titleGround: 0 }],
  ['pulled down', 0, -20, { rank: 1, tabs: 284, title: 0, titleGround: 0 }],
])('%s', (_name, adHeight, scrolled, expected) => {
  expect(look(adHeight, scrolled)).toEqual(expected)
})
