/*
 * Checks the rules of the user reducer that are easy to break: what a sign-out keeps, which errors
 * are shown, and when the status must not follow the last action. The reducer is called directly
 * with one action each, so no store or middleware takes part.
 */
import { VuzazadRequestError } from '@/api/vuzazad/request'
import { appStateActions } from './actionTypes/appState'
import { userActions } from './actionTypes/user'
import { getInitialUserState, type UserState, userReducer } from './userSlice'

/**
 * The given members lie over the initial state, so a test names only those that matter to it.
 */
const after = (state: Partial<UserState>, type: string, payload?: unknown) =>
  userReducer({ ...getInitialUserState(), ...state }, { type, payload })

const vuzazad = { loginUser: { isUserLoggedIn: true, vuzazadUser: { userId: '1' } } }
const mvpd = { authentication: { id: 'cable' } }

test('a sign-out keeps the TV provider and the language', () => {
  const state = { closedCaptioning: true, language: 'es', mvpd, vuzazad }
  // The whole state is compared, so `closedCaptioning` and the user's record must both be gone.
  expect(after(state, userActions.LOGOUT_SUCCESS)).toEqual({
    language: 'es',
    mvpd,
    status: userActions.LOGOUT_SUCCESS,
  })
})

// The reducer tells the two errors apart by their `status` member, which a plain Error lacks.
test.each([
  ['shows its message', new Error('User may not exist'), 'User may not exist'],
  ['shows no message if the request failed', new VuzazadRequestError(500, {}), undefined],
])('a failure to act as another user %s', (_name, failure, username) => {
  const { errors } = after({ vuzazad }, userActions.IMPERSONATE_USER_FAILURE, failure)
  expect(errors).toEqual({ username })
})

// The sign-out has no `onReturn`, so its pending status turns into the failure type. The sign-in
// sets it to null and is left alone.
test.each([
  ['a pending sign-out counts as failed', 'LOGOUT_PENDING', 'LOGOUT_FAILURE'],
  ['a pending sign-in continues', 'LOGIN_PENDING', 'LOGIN_PENDING'],
] as const)('back in the foreground, %s', (_name, before, now) => {
  const status = userActions[before]
  expect(after({ status }, appStateActions.FOREGROUND).status).toBe(userActions[now])
})

test('an answer about tracking doesn’t change the status', () => {
  const type = userActions.UPDATE_APP_TRACKING_REQUESTED
  // The status is still the one from before, because `becomes` maps this action's type to null.
  expect(after({ status: userActions.LOGIN_SUCCESS }, type, 'denied')).toEqual({
    appTrackingTransparency: 'denied',
    status: userActions.LOGIN_SUCCESS,
  })
})
