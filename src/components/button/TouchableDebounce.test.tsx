/*
 * Taps a rendered `TouchableDebounce` on a fake clock and compares when `onPress` runs.
 * `pressTimes` plays a list of taps and returns times relative to its start, so the table states
 * both in plain milliseconds. The last test checks instead which handler runs, and with what.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { TouchableDebounce } from './TouchableDebounce'

beforeEach(() => jest.useFakeTimers())

/** Taps at the given times, and returns the times at which `onPress` was called. */
const pressTimes = (taps: number[], props: { debounceTime?: number; handleFirstTap?: boolean }) => {
  const start = Date.now()
  const presses: number[] = []
  render(
    <TouchableDebounce {...props} onPress={() => presses.push(Date.now() - start)} testID="area" />,
  )
  for (const time of taps) {
    // Tap times count from the start, so only the remainder is advanced: taps at 0, 100 and 200
    // move the clock by 0, 100 and 100.
    jest.advanceTimersByTime(start + time - Date.now())
    fireEvent.press(screen.getByTestId('area'))
  }
  // Lets a delayed press still happen: with a wait of 300, a last tap at 200 gives a press at 500.
  jest.runAllTimers()
  return presses
}

test.each([
  ['quick taps count once, at the first', [0, 100, 200], { debounceTime: 300 }, [0]],
  ['slower taps all count', [0, 400], { debounceTime: 300 }, [0, 400]],
  ['each ignored tap extends the wait', [0, 250, 500, 900], { debounceTime: 300 }, [0, 900]],
  ['the default `debounceTime` is half a second', [0, 400, 950], {}, [0, 950]],
  [
    'if `handleFirstTap` is false, quick taps count once, after the last one',
    [0, 100, 200],
    { debounceTime: 300, handleFirstTap: false },
    [500],
  ],
])('%s', (_name, taps, props, presses) => {
  expect(pressTimes(taps, props)).toEqual(presses)
})

test('a tap calls the latest handler, without arguments', () => {
  const older = jest.fn()
  const newer = jest.fn()
  render(<TouchableDebounce onPress={older} testID="area" />)
  // The instance and its debounced function survive this, so the handler must be read from the
  // props at the time of the press.
  screen.rerender(<TouchableDebounce onPress={newer} testID="area" />)
  fireEvent.press(screen.getByTestId('area'))
  expect(older).not.toHaveBeenCalled()
  expect(newer).toHaveBeenCalledWith()
})
