import { repeatedLoad } from './repeatedLoad'

test('a load that was stopped comes again and again once it is started anew', async () => {
  jest.useFakeTimers()
  const load = jest.fn(async () => 1000)
  const repeated = repeatedLoad(load)
  await repeated.start()
  repeated.stop()
  await jest.advanceTimersByTimeAsync(5000)
  expect(load).toHaveBeenCalledTimes(1)

  await repeated.start()
  await jest.advanceTimersByTimeAsync(2000)
  expect(load).toHaveBeenCalledTimes(4)
  repeated.stop()
  jest.useRealTimers()
})
