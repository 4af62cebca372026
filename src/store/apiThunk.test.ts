/*
 * Runs `createApiThunk` in a real store with a mocked load, and counts how often that load really
 * runs. The cases cover the time to live, shared and failed loads, and what happens to running
 * loads when the user changes.
 */
import { HOUR } from '@/util/durations'
import { errorActions } from './actionTypes/error'
import { userActions } from './actionTypes/user'
import { createApiThunk } from './apiThunk'
import type { Manner } from './asyncAction'
import { createVuzazadStore } from './getStore'

const TTL = 10000

/**
 * Each run of the load takes the next outcome; once they are used up, it succeeds. All calls share
 * the key "k", so they compete for one cache entry.
 */
const cachedRun = (...outcomes: boolean[]) => {
  const { dispatch, subscribe } = createVuzazadStore()
  const load = jest.fn(async () => outcomes.shift() ?? true)
  const call = (manner?: Manner, ttl = TTL) =>
    dispatch(createApiThunk({ key: 'k', manner, ttl, thunk: load }))
  return { call, dispatch, load, subscribe }
}

beforeEach(() => jest.useFakeTimers())

test.each([
  ['', 0],
  [', even if the device’s clock is set back meanwhile', HOUR],
])(
  'a successful load is repeated after its time to live, or to be fresh%s',
  async (_name, setBack) => {
    const { call, load } = cachedRun()
    await call()
    // Moves only the clock's reading back, by nothing in the first case and by an hour in the
    // second.
    jest.setSystemTime(Date.now() - setBack)
    // The limit is inclusive: exactly 10000 ms after the success, the load is still kept.
    jest.advanceTimersByTime(TTL)
    await expect(call()).resolves.toBe(true)
    expect(load).toHaveBeenCalledTimes(1)
    // At 10001 ms the time is over, and the load runs again.
    jest.advanceTimersByTime(1)
    await call()
    expect(load).toHaveBeenCalledTimes(2)
    await call({ fresh: true })
    expect(load).toHaveBeenCalledTimes(3)
  },
)

// Columns: name, arguments of the first and the second call, outcomes of the load, answers to both
// callers, number of runs.
test.each<[string, [Manner?, number?], [Manner?, number?], boolean[], boolean[], number]>([
  ['a second caller waits for the running load', [], [], [true], [true, true], 1],
  ['all callers get the failure of a shared load', [], [], [false], [false, false], 1],
  [
    'after a quiet failure, a caller that reports failures loads again',
    [{ quietly: true }],
    [],
    [false],
    [false, true],
    2,
  ],
  [
    'a quiet caller that waited for a failed load doesn’t load again',
    [],
    [{ quietly: true }],
    [false],
    [false, false],
    1,
  ],
  [
    'a running load is shared even by a caller that wants a fresh one',
    [],
    [{ fresh: true }, 0],
    [true],
    [true, true],
    1,
  ],
])('%s', async (_name, first, second, outcomes, answers, runs) => {
  const { call, load } = cachedRun(...outcomes)
  // Both calls start before either ends, so the second one finds the first one's load running.
  expect(await Promise.all([call(...first), call(...second)])).toEqual(answers)
  expect(load).toHaveBeenCalledTimes(runs)
})

test('a call made while the pending action is dispatched shares the load', async () => {
  const { call, load, subscribe } = cachedRun(false)
  const answers: Promise<boolean>[] = []
  const stop = subscribe(() => {
    // Unsubscribes first, so that the action that ends the load doesn't trigger another call.
    stop()
    answers.push(call())
  })
  expect([await call(), ...(await Promise.all(answers))]).toEqual([false, false])
  expect(load).toHaveBeenCalledTimes(1)
})

test('after a change of user, the old user’s load doesn’t count for the new one', async () => {
  const { call, dispatch, load } = cachedRun()
  // Holds the loads open, so that the test decides when each one ends.
  const runs: ((hasWorked: boolean) => void)[] = []
  load.mockImplementation(() => new Promise((resolve) => runs.push(resolve)))
  const signIn = (userId: string) => {
    const vuzazad = { loginUser: { vuzazadUser: { userId } } }
    dispatch({ type: userActions.LOGIN_SUCCESS, payload: { qor: {}, vuzazad } })
  }
  signIn('1')
  // The second caller would normally repeat a quiet failure, but must not do so for another user.
  const formerUser = [call({ quietly: true }), call()]
  signIn('2')
  // Signing in has cleared the cache, so the first of these starts a second load and the other
  // joins it.
  const nextUser = [call(), call()]
  runs[0]?.(false)
  expect(await Promise.all(formerUser)).toEqual([false, false])
  // Still joins the second load: the old failure must not have cleared the new pending entry.
  nextUser.push(call())
  runs[1]?.(true)
  expect(await Promise.all(nextUser)).toEqual([true, true, true])
  expect(load).toHaveBeenCalledTimes(2)
})

test('a failed load can be repeated at once', async () => {
  const { call, load } = cachedRun(false)
  expect([await call(), await call()]).toEqual([false, true])
  expect(load).toHaveBeenCalledTimes(2)
})

test('a load that throws counts as failed, and the next call loads again', async () => {
  const { call, load } = cachedRun()
  load.mockRejectedValueOnce(new Error('broken'))
  expect([await call(), await call()]).toEqual([false, true])
})

test.each([
  userActions.LOGIN_SUCCESS,
  userActions.LOGOUT_SUCCESS,
  userActions.IMPERSONATE_USER_SUCCESS,
  errorActions.RESET,
])('%s makes finished and running loads outdated', async (type) => {
  const { call, dispatch, load } = cachedRun()
  await call()
  dispatch({ type, payload: { impersonateData: {} } })
  // Not awaited, so that the next action arrives while this load is running.
  const onItsWay = call()
  dispatch({ type, payload: { impersonateData: {} } })
  await onItsWay
  await call()
  // The first load was finished and the second was running when the cache was cleared, so neither
  // spares the third.
  expect(load).toHaveBeenCalledTimes(3)
})
