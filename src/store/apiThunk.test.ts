import { errorActions } from './actionTypes/error'
import { userActions } from './actionTypes/user'
import { createApiThunk } from './apiThunk'
import { createVuzazadStore } from './getStore'

const ttl = 10000

const cachedRun = (run: () => Promise<unknown>) => {
  const { dispatch } = createVuzazadStore()
  const load = jest.fn(run)
  return { dispatch, load, call: () => dispatch(createApiThunk({ key: 'k', ttl, thunk: load })) }
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a finished run counts until its time to live has passed', async () => {
  const { call, load } = cachedRun(async () => 'leagues')
  const first = call()
  await expect(call()).resolves.toBeUndefined()
  await expect(first).resolves.toBe('leagues')
  jest.advanceTimersByTime(ttl)
  await expect(call()).resolves.toBe('leagues')
  expect(load).toHaveBeenCalledTimes(1)
  jest.advanceTimersByTime(1)
  await call()
  expect(load).toHaveBeenCalledTimes(2)
})

test('a run that throws gives null and doesn’t count', async () => {
  const { call, load } = cachedRun(() => Promise.reject(new Error('broken')))
  await expect(call()).resolves.toBeNull()
  await call()
  expect(load).toHaveBeenCalledTimes(2)
})

test.each([
  userActions.LOGIN_SUCCESS,
  userActions.LOGOUT_SUCCESS,
  userActions.IMPERSONATE_USER_SUCCESS,
  errorActions.RESET,
])('after %s nothing loaded before counts, nor a run still on its way', async (type) => {
  const { call, dispatch, load } = cachedRun(async () => 'leagues')
  await call()
  dispatch({ type, payload: { impersonateData: {} } })
  const onItsWay = call()
  dispatch({ type, payload: { impersonateData: {} } })
  await onItsWay
  await call()
  expect(load).toHaveBeenCalledTimes(3)
})
