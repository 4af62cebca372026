/*
 * Tests `expiringStorage` with fake timers that start at 0. `jest.setSystemTime` moves only
 * `Date.now`, as a user does who sets the clock, while `jest.advanceTimersByTime` moves
 * `performance.now` as well, as passing time does.
 */
import * as disk from 'expo-secure-store'
import { expiringStorage } from './expiringStorage'

beforeEach(() => jest.useFakeTimers({ now: 0 }))

test('a record expires after its time', async () => {
  await expiringStorage.save({ key: 'token', data: { id: 7 }, expires: 1000 })
  jest.setSystemTime(999)
  await expect(expiringStorage.load({ key: 'token' })).resolves.toEqual({ id: 7 })
  // The end is exclusive: saved at 0 for 1000 ms, the record is valid at 999 and expired at 1000.
  jest.setSystemTime(1000)
  await expect(expiringStorage.load({ key: 'token' })).rejects.toMatchObject({
    name: 'ExpiredError',
  })
})

test('setting the clock back doesn’t extend a record, not even after a restart', async () => {
  // Moves the save away from 0, so that the clock can later be set to a time before it.
  jest.advanceTimersByTime(5000)
  await expiringStorage.save({ key: 'token', data: 7, expires: 1000 })
  jest.advanceTimersByTime(600)
  jest.setSystemTime(1000)
  // Only 600 of the 1000 ms have passed.
  await expect(expiringStorage.load({ key: 'token' })).resolves.toBe(7)

  jest.resetModules()
  // The reloaded module gets the same disk but loses the clock's memory, so the record seems to
  // come from the future.
  jest.doMock('expo-secure-store', () => disk)
  const restarted: typeof import('./expiringStorage') = require('./expiringStorage')
  await expect(restarted.expiringStorage.load({ key: 'token' })).rejects.toThrow('ExpiredError')

  jest.advanceTimersByTime(600)
  await expect(expiringStorage.load({ key: 'token' })).rejects.toThrow('ExpiredError')
})

test('a record without an end stays until it is removed', async () => {
  // `false` as data also shows that a falsy value isn't taken for a missing record.
  await expiringStorage.save({ key: 'kept', data: false, expires: null })
  jest.setSystemTime(1e12)
  await expect(expiringStorage.load({ key: 'kept' })).resolves.toBe(false)
  await expiringStorage.remove({ key: 'kept' })
  await expect(expiringStorage.load({ key: 'kept' })).rejects.toMatchObject({
    name: 'NotFoundError',
  })
})

test('with `autoSync`, the refill function is called for an expired record', async () => {
  const refill = jest.fn(async () => 'new')
  expiringStorage.sync.news = refill
  const load = (autoSync: boolean) =>
    expiringStorage.load({ key: 'news', autoSync, syncParams: { page: 1 } })

  // With 0 ms, the record is expired at once.
  await expiringStorage.save({ key: 'news', data: 'old', expires: 0 })
  await expect(load(false)).rejects.toMatchObject({ name: 'ExpiredError' })
  await expect(load(true)).resolves.toBe('new')
  expect(refill).toHaveBeenCalledWith({ syncParams: { page: 1 } })

  await expiringStorage.save({ key: 'news', data: 'fresh', expires: 1000 })
  await expect(load(true)).resolves.toBe('fresh')
  expect(refill).toHaveBeenCalledTimes(1)
})
