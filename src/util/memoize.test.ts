/*
 * Checks when a remembered result is reused and when it is computed again. The counts of calls
 * show whether `compute` or `load` ran, and `toBe` shows that callers got the very same object.
 * Only the latest arguments are remembered.
 */
import { memoize, memoizeSuccess, objectEqualityCheck } from './memoize'

test('equal arguments give the remembered result', () => {
  const compute = jest.fn(({ id }: { id: string; more?: number }) => [id])
  const select = memoize(compute)
  const first = select({ id: 'a' })
  expect(select({ id: 'a' })).toBe(first)
  expect(select({ id: 'a', more: 1 })).not.toBe(first)
  expect(compute).toHaveBeenCalledTimes(2)
})

// Both records have one key, and `week` reads as undefined in both, so only `Object.hasOwn` finds
// the difference.
test('an undefined member isn’t equal to a missing one', () => {
  expect(objectEqualityCheck({ week: undefined }, { season: '2025' })).toBe(false)
})

test.each([
  [null, 2],
  [undefined, 1],
])('if the result is %s, two calls compute it %d time(s)', (result, times) => {
  const compute = jest.fn(() => result)
  const select = memoize(compute)
  select()
  select()
  expect(compute).toHaveBeenCalledTimes(times)
})

// Both first calls come before the failure, so the second gets the pending request and fails with
// it. The failure clears what is held, the third call loads again, and the fourth reuses that
// result: two loads in all.
test('callers share one request, and the next call after a failure tries again', async () => {
  const load = jest.fn(async (id: string) => id)
  load.mockRejectedValueOnce(new Error('lost'))
  const get = memoizeSuccess(load)
  const [first, second] = [get('a'), get('a')]
  await expect(first).rejects.toThrow('lost')
  await expect(second).rejects.toThrow('lost')
  await expect(get('a')).resolves.toBe('a')
  await get('a')
  expect(load).toHaveBeenCalledTimes(2)
})

// The age counts from the start of the call, at 1000. At 31000 it is exactly 30000 and still
// allowed; one millisecond more makes it stale.
test('a result older than its maximum age is requested again', () => {
  const load = jest.fn(() => ({}))
  const get = memoizeSuccess(load, undefined, 30000)
  const clock = jest.spyOn(Date, 'now').mockReturnValue(1000)
  const first = get()
  clock.mockReturnValue(31000)
  expect(get()).toBe(first)
  clock.mockReturnValue(31001)
  expect(get()).not.toBe(first)
  clock.mockRestore()
})
