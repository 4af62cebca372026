/*
 * Renders the card on a real store and checks two flows: showing and copying a token, and time
 * travel with a picked date and time. The clipboard and the picker are mocked, and the identifiers
 * come from a registered token getter and a stubbed device state. The card reads them
 * asynchronously, so `open` has to finish before a row is pressed.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { PushNotifications } from '@/config/push/PushNotifications'
import { QORAPIConfig } from '@/config/QORAPIConfig'
import { copyText } from '@/platform/system/clipboard'
import { pickDateTime } from '@/platform/system/dateTimePicker'
import { showDialog } from '@/platform/views/dialog'
import { createVuzazadStore } from '@/store/getStore'
import { settle } from '@/testing/steps'
import { DebugCard } from './DebugCard'

jest.mock('@/platform/system/clipboard')
jest.mock('@/platform/system/dateTimePicker')

const TOKEN = 'header.claims.signature'

const open = async () => {
  QORAPIConfig.register({ getAuthToken: async () => ({ accessToken: TOKEN }) })
  jest.spyOn(PushNotifications, 'getDeviceState').mockResolvedValue(null)
  const store = createVuzazadStore()
  render(
    <Provider store={store}>
      <DebugCard />
    </Provider>,
  )
  // The card has no token to show until its reads resolve, so the dialog would lack one without
  // this wait.
  await settle()
  return store
}

test('a token is copied completely, but only its end is shown', async () => {
  await open()
  fireEvent.press(screen.getByLabelText(/QOR Token$/))
  const dialog = jest.mocked(showDialog).mock.lastCall?.[0]
  // The last four characters of `header.claims.signature` are `ture`.
  expect(dialog?.message).toMatch(/^•+ture$/)

  jest.mocked(copyText).mockResolvedValue()
  await act(async () => dialog?.buttons?.[0]?.onPress?.())
  expect(copyText).toHaveBeenCalledWith(TOKEN)
  expect(showDialog).toHaveBeenLastCalledWith({ title: 'Copied to clipboard!' })
})

test('time travel goes to the picked date and time of day until it is switched off', async () => {
  const store = await open()
  const travel = () => store.getState().debugState.timeTravel
  const pick = async (field: RegExp, picked: Date) => {
    jest.mocked(pickDateTime).mockResolvedValue(picked)
    await act(async () => fireEvent.press(screen.getByLabelText(field)))
  }
  const turn = (isOn: boolean) =>
    fireEvent(screen.getByLabelText(/^Time travel toggle/), 'valueChange', isOn)

  turn(true)
  expect(travel()).toBeGreaterThan(Date.now() - 60_000)
  await pick(/^Time,/, new Date(2020, 0, 1, 13, 5, 7, 9))
  // The time was picked first, so this pick must keep its 13:05:07 and take only the day, not the
  // 23:59. The 9 ms are dropped as well.
  await pick(/^Date,/, new Date(2026, 9, 31, 23, 59))
  expect(travel()).toBe(new Date(2026, 9, 31, 13, 5, 7).getTime())

  turn(false)
  expect(travel()).toBeUndefined()
  expect(screen.queryByLabelText(/^Date,/)).toBeNull()
})
