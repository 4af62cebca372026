/*
 * Checks that a user can leave a TV provider whether the service confirms, no longer knows the
 * device or can't be reached. The card runs on a real store with mocked requests and dialogs. Each
 * case must end with the Connect button and without an error message.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { httpRequest } from '@/platform/network/http'
import { showDialog } from '@/platform/views/dialog'
import { userActions } from '@/store/actionTypes/user'
import { createVuzazadStore } from '@/store/getStore'
import { TvProviderCard } from './TvProviderCard'

/**
 * Expires 60,000 ms, or one minute, after the module loads, so the login is still current while
 * the tests run.
 */
const MVPD = { authentication: { expires: Date.now() + 60000, name: 'Ostrel Cable' } }

/**
 * Holds the parts of a response that the tests supply. `json` parses when it is called, so a body
 * that isn't JSON fails at that point and not when the reply is made.
 */
const reply = (status: number, text: string) => ({
  headers: new Headers(),
  json: async () => JSON.parse(text),
  status,
  text: async () => text,
  url: '',
})

test.each([
  ['knows the device', async () => reply(204, '')],
  ['has forgotten the device', async () => reply(404, '{}')],
  [
    'can’t be reached',
    async () => {
      // Thrown inside an async function, so the caller gets a rejected promise, as with a real
      // lost connection.
      throw new Error('Network request failed')
    },
  ],
])('the user can log out of a provider whose service %s', async (_name, answer) => {
  jest.mocked(httpRequest).mockImplementation(answer)
  const store = createVuzazadStore()
  store.dispatch({ type: userActions.UPDATE_MVPD_STATE, payload: { mvpd: MVPD } })
  render(
    <Provider store={store}>
      <TvProviderCard />
    </Provider>,
  )
  expect(screen.getByText('Ostrel Cable')).toBeTruthy()
  fireEvent.press(screen.getByRole('button', { name: 'Log out' }))
  // The press opened a confirmation and has signed nobody out yet. Its last button is the one that
  // confirms, so the order of buttons in `askToSignOut` matters here.
  const signOut = jest.mocked(showDialog).mock.lastCall?.[0].buttons?.at(-1)
  // Forgets the confirmation, so the final check concerns dialogs opened during the sign-out
  // itself.
  jest.mocked(showDialog).mockClear()
  await act(async () => signOut?.onPress?.())
  await screen.findByRole('button', { name: 'Connect' })
  expect(showDialog).not.toHaveBeenCalled()
})
