import { Animated } from 'react-native'
import { hasMotion } from '../system/motion'
import { glide, swing } from './glide'

jest.mock('../system/motion', () => ({ hasMotion: jest.fn() }))
// Uses real animations, since the mocked ones end at once.
jest.mock('./nativeDriver', () => ({ hasNativeDriver: false }))
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
)

/** The value right after an animation from 0 to 1 has started. */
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
])('%s ends at once if the user has switched off animations', (_name, move) => {
  jest.mocked(hasMotion).mockReturnValue(true)
  expect(begin(move)).toBeLessThan(1)
  jest.mocked(hasMotion).mockReturnValue(false)
  expect(begin(move)).toBe(1)
})
