import { act, render, screen } from '@testing-library/react-native'
import { AnimatedOverlay } from './AnimatedOverlay'

// Under test, animations end as they start; these take their time.
jest.mock('@/platform/views/nativeDriver', () => ({ hasNativeDriver: false }))
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
)

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

const wait = (time: number) => act(() => jest.advanceTimersByTime(time))
const expectStrength = (opacity: number) =>
  expect(screen.getByTestId('animatedOverlay')).toHaveStyle({ opacity })

test('a place that changes after it was drawn is coloured for five seconds, once', () => {
  const { rerender } = render(<AnimatedOverlay />)
  rerender(<AnimatedOverlay optimized />)
  expectStrength(0)
  wait(1000)
  expectStrength(0.48)
  wait(4000)
  expectStrength(0.48)
  wait(1000)
  expectStrength(0)
  rerender(<AnimatedOverlay swapped />)
  wait(1000)
  expectStrength(0)
})
