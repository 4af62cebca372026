/*
 * Sends touches to the handlers of `filterTaps` and checks whether the second touch is captured,
 * which keeps it from pressing anything inside the view.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { View } from 'react-native'
import { filterTaps } from './tapFilter'

beforeEach(() => jest.useFakeTimers())

test.each([
  ['a tap that has closed a notice, a second one presses nothing there', 'touchEnd', 220, true],
  ['a scroll from the same place, a tap counts', 'touchCancel', 50, false],
])('just after %s', (_name, ending, pause, isStray) => {
  render(<View {...filterTaps()} testID="app" />)
  const app = screen.getByTestId('app')
  const touch = () => {
    // Each touch gets a new control that contains nothing, so the second never counts as a tap on
    // the same control.
    const control = { contains: () => false }
    const nativeEvent = { pageX: 200, pageY: 880, timestamp: performance.now() }
    return fireEvent(app, 'startShouldSetResponderCapture', { nativeEvent, target: control })
  }
  // In the first case, the touches are 120 + 220 = 340 ms apart, so only the change noted at
  // `touchEnd`, 220 ms before, makes the second stray. In the second case they are just 170 ms
  // apart, and it counts only because `touchCancel` has made the first forgotten.
  touch()
  jest.advanceTimersByTime(120)
  fireEvent(app, ending)
  jest.advanceTimersByTime(pause)
  expect(touch()).toBe(isStray)
})
