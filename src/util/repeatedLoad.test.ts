import { repeatedLoad } from './repeatedLoad'

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test.each([
  ['comes again after each pause until it is stopped', 2500, 1000, 3],
  ['that is stopped under way was the last one', 0, 1000, 1],
  ['that names no pause was the last one', 2500, null, 1],
])('a load %s', async (_name, stoppedAfter, pause, times) => {
  const load = jest.fn(async () => pause)
  const stop = repeatedLoad(load)
  if (stoppedAfter) await jest.advanceTimersByTimeAsync(stoppedAfter)
  stop()
  await jest.advanceTimersByTimeAsync(5000)
  expect(load).toHaveBeenCalledTimes(times)
})
