/*
 * Checks both directions between the time shown to the user and the stream's own time, which also
 * counts the ads. Each row converts a displayed time and feeds the result back, so the two
 * functions are tested as inverses.
 */
import { displayTimeToCurrentTime, toDisplayCurrentTime } from './displayTime'

const ONE_AD = [{ duration: 30, start: 100 }]
const TWO_ADS = [...ONE_AD, { duration: 60, start: 300 }]

// With two ads, 270 first becomes 300 through the 30-second ad; that reaches the second ad's
// start, so it becomes 360. 269 stops at 299.
test.each([
  ['before the ad', ONE_AD, 99, 99, 99],
  ['where the ad starts', ONE_AD, 100, 130, 100],
  ['after the ad', ONE_AD, 150, 180, 150],
  ['just before the second ad', TWO_ADS, 269, 299, 269],
  ['where the second ad starts', TWO_ADS, 270, 360, 270],
  ['after both ads', TWO_ADS, 290, 380, 290],
  ['at the start of a stream that begins with an ad', [{ duration: 30, start: 0 }], 0, 30, 0],
  ['in a stream with ads of unknown length', [{ start: 100 }], 150, 150, 150],
])(
  'a displayed time %s is converted to the stream’s time, and back',
  (_where, midrollSlots, displayTime, inStream, displayed) => {
    expect(displayTimeToCurrentTime({ displayTime, midrollSlots })).toBe(inStream)
    expect(toDisplayCurrentTime({ currentTime: inStream, midrollSlots })).toBe(displayed)
  },
)

test('in a stream that begins with an ad, seeking before the start goes to the end of the ad', () => {
  const midrollSlots = [{ duration: 30, start: 0 }]
  expect(displayTimeToCurrentTime({ displayTime: -5, midrollSlots })).toBe(30)
})
