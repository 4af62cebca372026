/*
 * Calls at 0, 100 and 600 ms: the second falls within 500 ms of the first.
 */
import { pass } from '@/testing/steps'
import { throttle } from './throttle'

test('of several calls within the time, only the first one runs', async () => {
  const run = jest.fn()
  const call = throttle(500, run)
  call(0)
  await pass(100)
  call(100)
  await pass(500)
  call(600)
  expect(run.mock.calls).toEqual([[0], [600]])
})
