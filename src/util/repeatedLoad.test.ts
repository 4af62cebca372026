/*
 * Checks when a repeated load ends, on a fake clock. With pauses of 1000 ms, calls come at 0, 1000
 * and 2000, so stopping at 2500 leaves three.
 */
import { repeatedLoad } from './repeatedLoad'

beforeEach(() => jest.useFakeTimers())

test.each([
  ['runs again after each pause until it is stopped', 2500, 1000, 3],
  ['isn’t repeated if it is stopped while running', 0, 1000, 1],
  ['isn’t repeated once it resolves with `null`', 2500, null, 1],
])('a load %s', async (_name, stoppedAfter, pause, times) => {
  const load = jest.fn(async () => pause)
  const stop = repeatedLoad(load)
  // Without this wait, `stop` runs while the first load is still pending, before a timer exists to
  // clear.
  if (stoppedAfter) await jest.advanceTimersByTimeAsync(stoppedAfter)
  stop()
  await jest.advanceTimersByTimeAsync(5000)
  expect(load).toHaveBeenCalledTimes(times)
})
