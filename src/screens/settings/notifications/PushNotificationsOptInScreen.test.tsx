import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { openStore } from '@/api/vuzazad/actions/fakeBackend'
import { registerDevice } from '@/auth/pushRegistration'
import { isVuzazadLoggedIn } from '@/auth/userSelectors'
import { isSDKEnabled } from '@/config/consent/isSDKEnabled'
import { NavigationService } from '@/navigation/NavigationService'
import { pushSdk } from '@/platform/services/pushSdk'
import { notificationPermission } from '@/platform/system/notificationPermission'
import { userActions } from '@/store/actionTypes/user'
import { PushNotificationsOptInScreen } from './PushNotificationsOptInScreen'

jest.mock('@/auth/pushRegistration')
jest.mock('@/config/consent/isSDKEnabled')
jest.mock('@/platform/network/http')
jest.mock('@/platform/system/notificationPermission')

const settle = () => act(() => new Promise(setImmediate))

const open = async () => {
  const store = openStore()
  const { unmount } = render(
    <Provider store={store}>
      <PushNotificationsOptInScreen />
    </Provider>,
  )
  await settle()
  return { store, unmount }
}

const registeredSignedIn = () =>
  jest.mocked(registerDevice).mock.calls.map(([vuzazad]) => isVuzazadLoggedIn(vuzazad))

beforeEach(() => {
  jest.mocked(isSDKEnabled).mockReturnValue(true)
  jest.mocked(notificationPermission).mockResolvedValue('authorized')
  jest.mocked(registerDevice).mockReset().mockResolvedValue()
})

test.each(['Turn on notifications', 'Not now'])(
  '"%s" closes the question for good',
  async (name) => {
    const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue()
    goBack.mockClear()
    const { store } = await open()
    fireEvent.press(screen.getByLabelText(name))
    await settle()
    expect(goBack).toHaveBeenCalledTimes(1)
    expect(store.getState().userPreferenceState.notificationOptInDisplayed).toBe(true)
  },
)

test('a subscription after the question has closed counts for who is signed in by then', async () => {
  const { store, unmount } = await open()
  unmount()
  store.dispatch({ type: userActions.LOGOUT_SUCCESS })
  await pushSdk.disablePush(false)
  expect(registeredSignedIn()).toEqual([true, false])
})
