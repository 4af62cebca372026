import { Animated } from 'react-native'
import { hasMotion } from '../system/motion'
import { glide, swing } from './glide'

jest.mock('../system/motion', () => ({ hasMotion: jest.fn() }))
// Under test, animations end as they start; these take their time.
jest.mock('./nativeDriver', () => ({ hasNativeDriver: false }))
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
)

/** Where a value stands right after it has begun to move from 0 to 1. */
const begin = (move: typeof glide | typeof swing) => {
  const value = new Animated.Value(0)
  let place = 0
  value.addListener((now) => {
    place = now.value
  })
  const moving = move(value, { toValue: 1 })
  moving.start()
  moving.stop()
  return place
}

test.each([
  ['a timed move', glide],
  ['a spring', swing],
])('%s is over at once for whoever has asked that nothing moves', (_name, move) => {
  jest.mocked(hasMotion).mockReturnValue(true)
  expect(begin(move)).toBeLessThan(1)
  jest.mocked(hasMotion).mockReturnValue(false)
  expect(begin(move)).toBe(1)
})
