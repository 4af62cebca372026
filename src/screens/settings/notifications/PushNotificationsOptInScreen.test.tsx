/*
 * Renders the opt-in screen with a store whose user is signed in, and replaces consent, permission
 * and device registration by mocks. The tests follow what outlasts the screen: the stored answer
 * and the subscription.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { registerDevice } from '@/auth/pushRegistration'
import { isSDKEnabled } from '@/config/consent/isSDKEnabled'
import { NavigationService } from '@/navigation/NavigationService'
import { pushSdk } from '@/platform/services/pushSdk'
import { notificationPermission } from '@/platform/system/notificationPermission'
import { userActions } from '@/store/actionTypes/user'
import { isVuzazadLoggedIn } from '@/store/userSelectors'
import { openStore } from '@/testing/fakeBackend'
import { settle } from '@/testing/steps'
import { PushNotificationsOptInScreen } from './PushNotificationsOptInScreen'

jest.mock('@/auth/pushRegistration')
jest.mock('@/config/consent/isSDKEnabled')
jest.mock('@/platform/system/notificationPermission')

const open = async () => {
  const store = openStore()
  const { unmount } = render(
    <Provider store={store}>
      <PushNotificationsOptInScreen />
    </Provider>,
  )
  // Lets the work that starts with the screen finish, so that its registration is recorded before
  // a test goes on.
  await settle()
  return { store, unmount }
}

/**
 * Gives one boolean for each registration, in order: whether the state passed to it had a
 * signed-in user.
 */
const registeredSignedIn = () =>
  jest.mocked(registerDevice).mock.calls.map(([vuzazad]) => isVuzazadLoggedIn(vuzazad))

beforeEach(() => {
  jest.mocked(isSDKEnabled).mockReturnValue(true)
  jest.mocked(notificationPermission).mockResolvedValue('authorized')
  // The reset drops calls from earlier tests. `registeredSignedIn` reads the complete list, so
  // leftovers would add entries.
  jest.mocked(registerDevice).mockReset().mockResolvedValue()
})

test.each(['Turn on notifications', 'Not now'])(
  '"%s" closes the screen and stores that the user has been asked',
  async (name) => {
    const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue()
    // Both cases spy on the same method, so the count starts again from zero here.
    goBack.mockClear()
    const { store } = await open()
    fireEvent.press(screen.getByLabelText(name))
    await settle()
    expect(goBack).toHaveBeenCalledTimes(1)
    expect(store.getState().userPreferenceState.notificationOptInDisplayed).toBe(true)
  },
)

test('a subscription after the screen has closed doesn’t register a user who has signed out since', async () => {
  const { store, unmount } = await open()
  unmount()
  store.dispatch({ type: userActions.LOGOUT_SUCCESS })
  await pushSdk.disablePush(false)
  // The first registration comes from opening the screen, the second from the subscription after
  // signing out.
  expect(registeredSignedIn()).toEqual([true, false])
})
