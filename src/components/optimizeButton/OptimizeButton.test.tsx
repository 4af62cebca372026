/*
 * Presses `OptimizeButton` by touch and by screen reader, with and without the animation, and
 * checks when and how often `onPress` runs. It also covers the text that replaces the button.
 * `pass` moves time on between the steps, and its waits are chosen around the button's 100 ms
 * touch delay and 250 ms fill.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { pass } from '@/testing/steps'
import { OptimizeButton } from './OptimizeButton'

// The test setup ends animations at once. These tests need real ones.
jest.mock('@/platform/views/nativeDriver', () => ({ hasNativeDriver: false }))
// With the real implementation, the fill takes its full time, which the check after 200 ms relies
// on.
jest.mock('react-native/Libraries/Animated/AnimatedMock', () =>
  jest.requireActual('react-native/Libraries/Animated/AnimatedImplementation'),
)

const onPress = jest.fn()
beforeEach(() => {
  onPress.mockClear()
})

/**
 * Looks the button up at each use, so no test holds on to an outdated element.
 */
const button = () => screen.getByRole('button', { name: 'Optimize' })

/**
 * A finger causes all three events, while a screen reader causes only the last. The button must
 * act once in both cases.
 */
const touch = () => {
  fireEvent(button(), 'pressIn')
  fireEvent(button(), 'pressOut')
  fireEvent.press(button())
}

test.each([
  ['a touch', touch],
  ['a screen reader', () => fireEvent.press(button())],
])('%s calls `onPress` once, and again the next time', async (_name, press) => {
  render(<OptimizeButton onPress={onPress} points="14.27" />)
  press()
  expect(onPress).toHaveBeenCalledTimes(1)
  await pass(1000)
  press()
  expect(onPress).toHaveBeenCalledTimes(2)
})

// The second of two quick touches comes while the button is filling, so it is ignored. After 200
// ms the fill of 250 ms is still running; after 1200 ms it is over.
test.each([
  ['two quick touches', () => [touch(), touch()]],
  ['a screen reader', () => fireEvent.press(button())],
])('%s: `onPress` is called once, after the animation', async (_name, press) => {
  render(<OptimizeButton animated onPress={onPress} points="14.27" />)
  press()
  await pass(200)
  expect(onPress).not.toHaveBeenCalled()
  await pass(1000)
  expect(onPress).toHaveBeenCalledTimes(1)
})

test.each([false, true])(
  'a touch that becomes scrolling doesn’t press the button (animated: %p)',
  async (animated) => {
    render(<OptimizeButton animated={animated} onPress={onPress} points="14.27" />)
    const event = { nativeEvent: {}, persist: () => undefined }
    fireEvent(button(), 'responderGrant', event)
    // Longer than the 100 ms touch delay, so the button already looks pressed when scrolling takes
    // the touch away.
    await pass(500)
    fireEvent(button(), 'responderTerminate', event)
    await pass(1000)
    expect(onPress).not.toHaveBeenCalled()
  },
)

test('a button that is removed during its animation never calls `onPress`', async () => {
  const { rerender } = render(<OptimizeButton animated onPress={onPress} points="14.27" />)
  touch()
  await pass(100)
  // Points of 0 swap the button for the text. That unmounts it 100 ms into the fill, and a stopped
  // animation reports `finished` as false, so `onPress` is skipped.
  rerender(<OptimizeButton animated onPress={onPress} points={0} />)
  await pass(1000)
  expect(onPress).not.toHaveBeenCalled()
})

test('the time since the lineup was last optimized keeps counting', async () => {
  render(<OptimizeButton timestamp={Date.now() - 2000} />)
  expect(screen.getByText('OPTIMIZED 2 SECS AGO')).toBeOnTheScreen()
  // The age is now 1802 seconds, which is rounded down to 30 whole minutes.
  await pass(30 * 60 * 1000)
  expect(screen.getByText('OPTIMIZED 30 MINS AGO')).toBeOnTheScreen()
})

// '0.0' is a string that isn't empty, so it counts as points, unlike 0 and ''. Without a timestamp
// the age is empty, which leaves a space at the end of the text. The `String` normalizer keeps
// that space from being trimmed.
test.each([
  ['0.0', 'optimizeButtonBackground', '+ 0.0'],
  [0, 'disabledOptimizeButton', 'OPTIMIZED '],
  ['', 'disabledOptimizeButton', 'OPTIMIZED '],
])('with `points` = %p, the component shows `%s`', (points, look, text) => {
  render(<OptimizeButton points={points} />)
  expect(screen.getByTestId(look)).toBeOnTheScreen()
  expect(screen.getByText(text, { normalizer: String })).toBeOnTheScreen()
})
