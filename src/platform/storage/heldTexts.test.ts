/*
 * Runs `holdingWhatFails` over a `Map` that rejects all access while `isBroken` is true, and then
 * lets it work again.
 */
import { holdingWhatFails } from './heldTexts'

test('if the storage fails, changes are kept in memory', async () => {
  const disk = new Map([['user', 'robin']])
  let isBroken = true
  const use = async <Result>(work: () => Result) => {
    if (isBroken) throw new Error('The disk is full')
    return work()
  }
  const texts = holdingWhatFails({
    getItem: (key) => use(() => disk.get(key) ?? null),
    setItem: (key, text) => use(() => void disk.set(key, text)),
    removeItem: (key) => use(() => void disk.delete(key)),
  })
  await texts.setItem('token', 'young')
  expect([await texts.getItem('token'), await texts.getItem('user')]).toEqual(['young', null])
  await texts.removeItem('user')

  isBroken = false
  // The held removal still hides "robin", which is on the disk.
  expect([await texts.getItem('token'), await texts.getItem('user')]).toEqual(['young', null])
  await texts.setItem('token', 'new')
  // Only the key that was written again reaches the disk.
  expect([...disk]).toEqual([
    ['user', 'robin'],
    ['token', 'new'],
  ])
})
