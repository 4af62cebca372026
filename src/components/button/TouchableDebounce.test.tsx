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
    jest.advanceTimersByTime(start + time - Date.now())
    fireEvent.press(screen.getByTestId('area'))
  }
  jest.runAllTimers()
  return presses
}

test.each([
  ['quick taps count once, at the first', [0, 100, 200], { debounceTime: 300 }, [0]],
  ['slower taps all count', [0, 400], { debounceTime: 300 }, [0, 400]],
  ['each quick tap extends the time', [0, 250, 500, 900], { debounceTime: 300 }, [0, 900]],
  ['the default is half a second', [0, 400, 950], {}, [0, 950]],
  [
    'quick taps can count after the last one',
    [0, 100, 200],
    { debounceTime: 300, handleFirstTap: false },
    [500],
  ],
])('%s', (_name, taps, props, presses) => {
  expect(pressTimes(taps, props)).toEqual(presses)
})

test('calls the latest handler, without arguments', () => {
  const older = jest.fn()
  const newer = jest.fn()
  render(<TouchableDebounce onPress={older} testID="area" />)
  screen.rerender(<TouchableDebounce onPress={newer} testID="area" />)
  fireEvent.press(screen.getByTestId('area'))
  expect(older).not.toHaveBeenCalled()
  expect(newer).toHaveBeenCalledWith()
})

test.each([
  ['the second tap of a pair', 120, { x: 38, y: 30 }, 0],
  ['a later tap', 400, { x: 38, y: 30 }, 1],
  ['a tap elsewhere', 120, { x: 200, y: 30 }, 1],
  ['a key', 120, {}, 1],
])('%s on another area that has appeared under the finger', (_name, pause, place, times) => {
  const openSettings = jest.fn()
  const tap = (area: string, { x, y }: { x?: number; y?: number }) =>
    fireEvent.press(screen.getByTestId(area), { nativeEvent: { pageX: x, pageY: y } })
  render(
    <>
      <TouchableDebounce testID="home" />
      <TouchableDebounce onPress={openSettings} testID="settings" />
    </>,
  )
  tap('home', { x: 36, y: 28 })
  jest.advanceTimersByTime(pause)
  tap('settings', place)
  expect(openSettings).toHaveBeenCalledTimes(times)
})
