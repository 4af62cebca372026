/*
 * Checks the tab bar's position and the header's opacities at chosen scroll offsets, with and
 * without an ad. Each row of the table gives an ad height and an offset, which look turns into
 * plain numbers to compare.
 */
import { Animated } from 'react-native'
import { headerMotion } from './headerMotion'

/** Distance from the profile's upper edge to the tab bar, and opacities of the header's parts. */
const look = (adHeight: number, scrolled: number) => {
  const y = new Animated.Value(scrolled)
  const motion = headerMotion(y, adHeight)
  // JSON.stringify reads an animated value's current number without rendering anything. The key
  // path is excluded because it holds a plain object, which Number would turn into NaN.
  const partAt = (part: Exclude<keyof typeof motion, 'path'>) =>
    Number(JSON.stringify(motion[part]))
  // Scrolling lifts the tab bar and shift pushes it back down: at 274 with an ad of 58, 264 - 274
  // + 58 = 48.
  return {
    rank: partAt('rank'),
    tabs: 264 - scrolled + partAt('shift'),
    title: partAt('title'),
    titleGround: partAt('titleGround'),
  }
}

test.each([
  ['the header is open at the top', 58, 0, { rank: 1, tabs: 264, title: 0, titleGround: 0 }],
  ['only the ad scrolls away at first', 58, 58, { rank: 1, tabs: 264, title: 0, titleGround: 0 }],
  ['the tab bar moves up after the ad', 58, 59, { rank: 0, tabs: 263, title: 0, titleGround: 0 }],
  ['a white ground hides the header', 58, 194, { rank: 0, tabs: 128, title: 0, titleGround: 1 }],
  ['the title bar replaces the header', 58, 274, { rank: 0, tabs: 48, title: 1, titleGround: 1 }],
  ['the title bar stays until the end', 58, 900, { rank: 0, tabs: 48, title: 1, titleGround: 1 }],
  ['no ad: the tab bar moves up at once', 0, 1, { rank: 0, tabs: 263, title: 0, titleGround: 0 }],
  ['pulling the page moves the tab bar', 0, -20, { rank: 1, tabs: 284, title: 0, titleGround: 0 }],
])('%s', (_name, adHeight, scrolled, expected) => {
  expect(look(adHeight, scrolled)).toEqual(expected)
})
