/*
 * Checks who gets the impersonation form and when the screen closes. A real store is brought into
 * each situation by dispatching user actions, just as a login would. The table covers the refusals
 * and the one case with a form; the second test submits that form twice against a fake backend,
 * first with a failure and then with a success.
 */
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { NavigationService } from '@/navigation/NavigationService'
import { userActions } from '@/store/actionTypes/user'
import { createVuzazadStore } from '@/store/getStore'
import type { AppAction } from '@/store/types'
import { backend } from '@/testing/fakeBackend'
import { settle } from '@/testing/steps'
import { ImpersonateUserScreen } from './ImpersonateUserScreen'

jest.mock('@/auth/pushRegistration')

const record = (hasAdminPrivileges: boolean) => ({
  loginUser: { isUserLoggedIn: true, vuzazadUser: { userId: '1', hasAdminPrivileges } },
})

const signedIn = (hasAdminPrivileges: boolean): AppAction => ({
  type: userActions.LOGIN_SUCCESS,
  payload: { qor: {}, vuzazad: record(hasAdminPrivileges) },
})

/**
 * The other user has admin privileges too, so the refusal in the table can't come from missing
 * ones.
 */
const impersonating: AppAction = {
  type: userActions.IMPERSONATE_USER_SUCCESS,
  payload: { impersonateData: record(true) },
}

const NO_PRIVILEGES = 'You do not have admin privileges.'

const open = (actions: readonly AppAction[]) => {
  const store = createVuzazadStore()
  for (const action of actions) store.dispatch(action)
  render(
    <Provider store={store}>
      <ImpersonateUserScreen />
    </Provider>,
  )
}

// The columns are the test's name, the actions to dispatch in order, a part of the text expected
// on the screen, and how many user ID fields there must be.
test.each<[string, AppAction[], string, number]>([
  ['a visitor is refused', [], NO_PRIVILEGES, 0],
  ['a user without admin privileges is refused', [signedIn(false)], NO_PRIVILEGES, 0],
  ['an administrator can enter a user id', [signedIn(true)], 'User ID', 1],
  [
    'an administrator already acting as another user is refused',
    [signedIn(true), impersonating],
    'You are already',
    0,
  ],
])('%s', (_name, actions, text, forms) => {
  open(actions)
  expect(screen.getByText(text, { exact: false })).toBeOnTheScreen()
  expect(screen.queryAllByTestId('USERNAME_TEXT_FIELD')).toHaveLength(forms)
})

test('the screen stays open if the impersonation fails, and closes once it works', async () => {
  // A stub, since the screen is rendered without a navigator; it also lets the test count the
  // closings.
  const goBack = jest.spyOn(NavigationService, 'goBack').mockReturnValue()
  open([signedIn(true)])
  const submit = () => {
    fireEvent(screen.getByTestId('USERNAME_TEXT_FIELD'), 'submitEditing')
    return settle()
  }
  fireEvent.changeText(screen.getByTestId('USERNAME_TEXT_FIELD'), '2')
  backend({ user: 500 })
  await submit()
  // The form's fallback text, used when the store holds no error for the username.
  expect(screen.getByText('UNKNOWN ERROR')).toBeOnTheScreen()
  expect(goBack).not.toHaveBeenCalled()

  const other = { qorUser: { emailAddress: 'jo@league.test' }, vuzazadUser: { userId: '2' } }
  backend({ user: { loginUser: { isUserLoggedIn: true, ...other } } })
  // The form still holds the `2` typed before the failure, so it can be sent again as it is.
  await submit()
  expect(goBack).toHaveBeenCalledTimes(1)
})
