/*
 * Tests the toasts and dialogs for alerts that are dispatched to a small store. `openHost` renders
 * `Alerts` with that store and returns a function that shows an alert. Time passes in exact steps,
 * so the tests can check the last moment of a toast and the first one without it. One test renders
 * `Announcer` alone to watch its slide, and another sends keyboard events to check its position.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { AccessibilityInfo, DeviceEventEmitter } from 'react-native'
import { Provider } from 'react-redux'
import { createStore } from 'redux'
import { showDialog } from '@/platform/views/dialog'
import { flowReducer, showAlert } from '@/store/flowSlice'
import { pass } from '@/testing/steps'
import { Alerts } from './Alerts'
import { Announcer } from './Announcer'

// Forgets earlier calls, so that the test with the screen reader counts only its own dialogs.
afterEach(() => jest.clearAllMocks())

const openHost = async (hasScreenReader = false) => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(hasScreenReader)
  // Holds just `flowState`, the only part of the store that `Alerts` reads.
  const store = createStore(
    (state: { flowState?: ReturnType<typeof flowReducer> } = {}, action) => ({
      flowState: flowReducer(state.flowState, action),
    }),
  )
  render(
    <Provider store={store}>
      <Alerts />
    </Provider>,
  )
  // The screen reader's state arrives through a promise. This lets it settle before the first
  // alert is shown.
  await act(async () => undefined)
  return (alert: Parameters<typeof showAlert>[0]) =>
    act(() => void store.dispatch(showAlert(alert)))
}

test('each alert disappears three seconds after it appeared', async () => {
  const show = await openHost()
  show({ message: 'Trade Accepted', type: 'success' })
  await pass(1000)
  show({ message: 'Error updating Watch List', type: 'warning' })
  // The first toast is now 2999 ms old and the second one 1999 ms. One more millisecond ends the
  // first, and another 1000 ends the second.
  await pass(1999)
  expect(screen.getByText('Trade Accepted')).toBeTruthy()
  await pass(1)
  expect(screen.queryByText('Trade Accepted')).toBeNull()
  expect(screen.getByText('Error updating Watch List')).toBeTruthy()
  await pass(1000)
  expect(screen.queryByTestId('toast')).toBeNull()
})

test('a toast that has slid out doesn’t return when another one appears', async () => {
  const onVisibilityChange = jest.fn()
  const toast = () => <Announcer onVisibilityChange={onVisibilityChange} show timeout={2500} />
  const { rerender } = render(toast())
  await pass(2500)
  // Renders again at 2500 ms, as the slide out begins. `show` is still true but hasn't changed, so
  // it must not bring the toast back. The slide takes the remaining 500 ms.
  rerender(toast())
  await pass(500)
  expect(onVisibilityChange.mock.calls).toEqual([[true], [false]])
})

test('a toast stays above the open keyboard', async () => {
  const show = await openHost()
  show({ message: 'Trade Accepted', type: 'success' })
  const tell = (event: string, height: number) =>
    act(() => DeviceEventEmitter.emit(event, { endCoordinates: { height } }))
  tell('keyboardDidShow', 300)
  // 72 for the controls at the foot plus 300 for the keyboard.
  expect(screen.getByTestId('announcer')).toHaveStyle({ bottom: 372 })
  tell('keyboardDidHide', 0)
  expect(screen.getByTestId('announcer')).toHaveStyle({ bottom: 72 })
})

test('the button of a toast runs its action and closes the toast', async () => {
  const show = await openHost()
  const onPress = jest.fn()
  show({ message: 'Added', type: 'success', action: { text: 'View List', onPress } })
  fireEvent.press(screen.getByRole('button', { name: 'View List' }))
  expect(onPress).toHaveBeenCalledTimes(1)
  // No time has passed since the press, so the toast was closed by the button and not by its
  // timer.
  expect(screen.queryByTestId('toast')).toBeNull()
})

test('with a screen reader on, each alert is one dialog', async () => {
  const show = await openHost(true)
  show({ message: 'Trade Accepted', type: 'success' })
  expect(screen.queryByTestId('toast')).toBeNull()
  expect(showDialog).toHaveBeenCalledWith({
    title: 'success',
    message: 'Trade Accepted',
    buttons: [{ text: 'OK', onPress: expect.any(Function) }],
  })
  show({ message: 'Error updating Watch List', type: 'warning' })
  // Both alerts are in the store when the second one arrives. A third call would mean that the
  // first dialog was opened again.
  expect(showDialog).toHaveBeenCalledTimes(2)
})
