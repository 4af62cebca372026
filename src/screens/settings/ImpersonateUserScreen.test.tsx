/*
 * Puts a new store into a given sign-in state by dispatching actions, then checks whether the
 * screen shows the form or a refusal.
 */
import { render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { userActions } from '@/store/actionTypes/user'
import { createVuzazadStore } from '@/store/getStore'
import type { AppAction } from '@/store/types'
import { ImpersonateUserScreen } from './ImpersonateUserScreen'

/**
 * The same user record serves for signing in and for acting as another user.
 */
const record = (hasAdminPrivileges: boolean) => ({
  loginUser: { isUserLoggedIn: true, vuzazadUser: { userId: '1', hasAdminPrivileges } },
})

const signedIn = (hasAdminPrivileges: boolean): AppAction => ({
  type: userActions.LOGIN_SUCCESS,
  payload: { qor: {}, vuzazad: record(hasAdminPrivileges) },
})

/**
 * This record has admin privileges too, so the refusal in that case can't come from missing ones.
 */
const impersonating: AppAction = {
  type: userActions.IMPERSONATE_USER_SUCCESS,
  payload: { impersonateData: record(true) },
}

/**
 * The payload has no error text, so the screen must use its own.
 */
const refusedWithoutWords: AppAction = {
  type: userActions.IMPERSONATE_USER_FAILURE,
  payload: { status: 500 },
}

const NO_PRIVILEGES = 'You do not have admin privileges.'

// Each case gives a name, the actions in order, a part of the expected text and the number of user
// id fields. A refusal has 0 and the form 1, even after a failed attempt.
test.each<[string, AppAction[], string, number]>([
  ['a visitor', [], NO_PRIVILEGES, 0],
  ['a player', [signedIn(false)], NO_PRIVILEGES, 0],
  ['an administrator', [signedIn(true)], 'User ID', 1],
  ['one whom the backend failed', [signedIn(true), refusedWithoutWords], 'UNKNOWN ERROR', 1],
  ['one who acts for another', [signedIn(true), impersonating], 'You are already', 0],
])('%s', (_name, actions, text, forms) => {
  const store = createVuzazadStore()
  for (const action of actions) store.dispatch(action)
  render(
    <Provider store={store}>
      <ImpersonateUserScreen />
    </Provider>,
  )
  expect(screen.getByText(text, { exact: false })).toBeOnTheScreen()
  expect(screen.queryAllByTestId('USERNAME_TEXT_FIELD')).toHaveLength(forms)
})
