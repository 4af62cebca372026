import { errorActions } from './actionTypes/error'
import { userActions } from './actionTypes/user'
import { createApiThunk } from './apiThunk'
import type { Manner } from './asyncAction'
import { createVuzazadStore } from './getStore'

const TTL = 10000

const cachedRun = (...outcomes: boolean[]) => {
  const { dispatch, subscribe } = createVuzazadStore()
  const load = jest.fn(async () => outcomes.shift() ?? true)
  const call = (manner?: Manner, ttl = TTL) =>
    dispatch(createApiThunk({ key: 'k', manner, ttl, thunk: load }))
  return { call, dispatch, load, subscribe }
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
  ['one that was told is enough for a quiet caller', [], ['quietly'], [false], [false, false], 1],
  ['a load without a time to live waits, too', [], [undefined, 0], [true], [true, true], 1],
])('%s', async (_name, first, second, outcomes, answers, runs) => {
  const { call, load } = cachedRun(...outcomes)
  expect(await Promise.all([call(...first), call(...second)])).toEqual(answers)
  expect(load).toHaveBeenCalledTimes(runs)
})

test('whoever asks on hearing that the run begins waits for it', async () => {
  const { call, load, subscribe } = cachedRun(false)
  const answers: Promise<boolean>[] = []
  const stop = subscribe(() => {
    stop()
    answers.push(call())
  })
  expect([await call(), ...(await Promise.all(answers))]).toEqual([false, false])
  expect(load).toHaveBeenCalledTimes(1)
})

test('a user’s run ends for him alone, also when the next one has asked for the same', async () => {
  const { call, dispatch, load } = cachedRun()
  const runs: ((hasWorked: boolean) => void)[] = []
  load.mockImplementation(() => new Promise((resolve) => runs.push(resolve)))
  const signIn = (userId: string) => {
    const vuzazad = { loginUser: { vuzazadUser: { userId } } }
    dispatch({ type: userActions.LOGIN_SUCCESS, payload: { qor: {}, vuzazad } })
  }
  signIn('1')
  const formerUser = [call('quietly'), call()]
  signIn('2')
  const nextUser = [call(), call()]
  runs[0]?.(false)
  expect(await Promise.all(formerUser)).toEqual([false, false])
  nextUser.push(call())
  runs[1]?.(true)
  expect(await Promise.all(nextUser)).toEqual([true, true, true])
  expect(load).toHaveBeenCalledTimes(2)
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
