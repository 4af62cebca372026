/*
 * Follows the overlay's opacity through one whole highlight, then changes the card again and
 * expects no second one.
 */
import { render, screen } from '@testing-library/react-native'
import { pass } from '@/testing/steps'
import { AnimatedOverlay } from './AnimatedOverlay'

// Uses real animations. Jest's mock would end them at once.
jest.mock('@/platform/views/nativeDriver', () => ({ hasNativeDriver: false }))
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
)

const expectStrength = (opacity: number) =>
  expect(screen.getByTestId('animatedOverlay')).toHaveStyle({ opacity })

test('a changed place is highlighted for five seconds, but only once', async () => {
  const { rerender } = render(<AnimatedOverlay />)
  rerender(<AnimatedOverlay optimized />)
  expectStrength(0)
  // The highlight is full from 300 to 5300 ms and gone at 5500, so the checks at 1000, 5000 and
  // 6000 ms stay clear of both fades.
  await pass(1000)
  expectStrength(0.48)
  await pass(4000)
  expectStrength(0.48)
  await pass(1000)
  expectStrength(0)
  rerender(<AnimatedOverlay swapped />)
  await pass(1000)
  expectStrength(0)
})
