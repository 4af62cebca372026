import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { OptimizeButton } from './OptimizeButton'

// Under test, animations end as they start; these take their time.
jest.mock('@/platform/views/nativeDriver', () => ({ hasNativeDriver: false }))
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
)

const onPress = jest.fn()
beforeEach(() => {
  jest.useFakeTimers()
  onPress.mockClear()
})
afterEach(() => jest.useRealTimers())

const button = () => screen.getByRole('button', { name: 'Optimize' })
const wait = (time: number) => act(() => jest.advanceTimersByTime(time))

const touch = () => {
  fireEvent(button(), 'pressIn')
  fireEvent(button(), 'pressOut')
  fireEvent.press(button())
}

test.each([
  ['a touch', touch],
  ['a screen reader', () => fireEvent.press(button())],
])('%s fires once on release, and again the next time', (_name, press) => {
  render(<OptimizeButton onPress={onPress} points="14.27" />)
  press()
  expect(onPress).toHaveBeenCalledTimes(1)
  wait(1000)
  press()
  expect(onPress).toHaveBeenCalledTimes(2)
})

test.each([
  ['two quick touches', () => [touch(), touch()]],
  ['a screen reader', () => fireEvent.press(button())],
])('%s fire once, when the button has filled', (_name, press) => {
  render(<OptimizeButton animated onPress={onPress} points="14.27" />)
  press()
  wait(200)
  expect(onPress).not.toHaveBeenCalled()
  wait(1000)
  expect(onPress).toHaveBeenCalledTimes(1)
})

test.each([false, true])(
  'a scroll that begins on it presses nothing (animated: %p)',
  (animated) => {
    render(<OptimizeButton animated={animated} onPress={onPress} points="14.27" />)
    const event = { nativeEvent: {}, persist: () => undefined }
    fireEvent(button(), 'responderGrant', event)
    wait(50)
    fireEvent(button(), 'responderTerminate', event)
    wait(1000)
    expect(onPress).not.toHaveBeenCalled()
  },
)

test('a button that goes while it fills never fires', () => {
  const { rerender } = render(<OptimizeButton animated onPress={onPress} points="14.27" />)
  touch()
  wait(100)
  rerender(<OptimizeButton animated onPress={onPress} points={0} />)
  wait(1000)
  expect(onPress).not.toHaveBeenCalled()
})

test('the time since the last optimisation goes on', () => {
  render(<OptimizeButton timestamp={Date.now() - 2000} />)
  expect(screen.getByText('OPTIMIZED 2 SECS AGO')).toBeOnTheScreen()
  wait(30 * 60 * 1000)
  expect(screen.getByText('OPTIMIZED 30 MINS AGO')).toBeOnTheScreen()
})

test.each([
  ['0.0', 'optimizeButtonBackground', '+ 0.0'],
  [0, 'disabledOptimizeButton', 'OPTIMIZED '],
  ['', 'disabledOptimizeButton', 'OPTIMIZED '],
])('%p points show %s', (points, look, text) => {
  render(<OptimizeButton points={points} />)
  expect(screen.getByTestId(look)).toBeOnTheScreen()
  expect(screen.getByText(text, { normalizer: String })).toBeOnTheScreen()
})
