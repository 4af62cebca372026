import { errorActions } from './actionTypes/error'
import { userActions } from './actionTypes/user'
import { createApiThunk } from './apiThunk'
import type { Manner } from './asyncAction'
import { createVuzazadStore } from './getStore'

const TTL = 10000

const cachedRun = (...outcomes: boolean[]) => {
  const { dispatch } = createVuzazadStore()
  const load = jest.fn(async () => outcomes.shift() ?? true)
  const call = (manner?: Manner, ttl = TTL) =>
    dispatch(createApiThunk({ key: 'k', manner, ttl, thunk: load }))
  return { call, dispatch, load }
}

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a finished run counts until its time to live has passed', async () => {
  const { call, load } = cachedRun()
  await call()
  jest.advanceTimersByTime(TTL)
  await expect(call()).resolves.toBe(true)
  expect(load).toHaveBeenCalledTimes(1)
  jest.advanceTimersByTime(1)
  await call()
  expect(load).toHaveBeenCalledTimes(2)
})

test.each<[string, [Manner?, number?], [Manner?, number?], boolean[], boolean[], number]>([
  ['whoever asks meanwhile waits for the run under way', [], [], [true], [true, true], 1],
  ['its failure is that of all who wait', [], [], [false], [false, false], 1],
  ['a quiet failure tells a screen nothing: it asks', ['quietly'], [], [false], [false, true], 2],
  ['without a time to live only a new run counts', [], [undefined, 0], [true], [true, true], 2],
])('%s', async (_name, first, second, outcomes, answers, runs) => {
  const { call, load } = cachedRun(...outcomes)
  expect(await Promise.all([call(...first), call(...second)])).toEqual(answers)
  expect(load).toHaveBeenCalledTimes(runs)
})

test('a failure isn’t kept', async () => {
  const { call, load } = cachedRun(false)
  expect([await call(), await call()]).toEqual([false, true])
  expect(load).toHaveBeenCalledTimes(2)
})

test('what a run throws is a failure', async () => {
  const { call, load } = cachedRun()
  load.mockRejectedValueOnce(new Error('broken'))
  expect([await call(), await call()]).toEqual([false, true])
})

test.each([
  userActions.LOGIN_SUCCESS,
  userActions.LOGOUT_SUCCESS,
  userActions.IMPERSONATE_USER_SUCCESS,
  errorActions.RESET,
])('after %s nothing loaded before counts, nor a run still on its way', async (type) => {
  const { call, dispatch, load } = cachedRun()
  await call()
  dispatch({ type, payload: { impersonateData: {} } })
  const onItsWay = call()
  dispatch({ type, payload: { impersonateData: {} } })
  await onItsWay
  await call()
  expect(load).toHaveBeenCalledTimes(3)
})
