import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { AccessibilityInfo } from 'react-native'
import { Provider } from 'react-redux'
import { createStore } from 'redux'
import { showDialog } from '@/platform/views/dialog'
import { flowReducer, showAlert } from '@/store/flowSlice'
import { Alerts } from './Alerts'

jest.mock('@/platform/views/dialog', () => ({ showDialog: jest.fn() }))

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.useRealTimers()
  jest.clearAllMocks()
})

const openHost = async (hasScreenReader = false) => {
  jest.spyOn(AccessibilityInfo, 'isScreenReaderEnabled').mockResolvedValue(hasScreenReader)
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
  await act(async () => undefined)
  return (alert: Parameters<typeof showAlert>[0]) =>
    act(() => void store.dispatch(showAlert(alert)))
}

const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds))

test('each alert goes when its own time is up', async () => {
  const show = await openHost()
  show({ message: 'Trade Accepted', type: 'success' })
  wait(1000)
  show({ message: 'Error updating Watch List', type: 'warning' })
  wait(1999)
  expect(screen.getByText('Trade Accepted')).toBeTruthy()
  wait(1)
  expect(screen.queryByText('Trade Accepted')).toBeNull()
  expect(screen.getByText('Error updating Watch List')).toBeTruthy()
  wait(1000)
  expect(screen.queryByTestId('toast')).toBeNull()
})

test('the action runs once and takes the toast with it', async () => {
  const show = await openHost()
  const onPress = jest.fn()
  show({ message: 'Added', type: 'success', action: { text: 'View List', onPress } })
  fireEvent.press(screen.getByRole('button', { name: 'View List' }))
  expect(onPress).toHaveBeenCalledTimes(1)
  expect(screen.queryByTestId('toast')).toBeNull()
})

test('with a screen reader on, an alert is a dialog', async () => {
  const show = await openHost(true)
  show({ message: 'Trade Accepted', type: 'success' })
  expect(screen.queryByTestId('toast')).toBeNull()
  expect(showDialog).toHaveBeenCalledWith({
    title: 'success',
    message: 'Trade Accepted',
    buttons: [{ text: 'OK', onPress: expect.any(Function) }],
  })
})
