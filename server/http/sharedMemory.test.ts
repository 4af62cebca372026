/** @jest-environment node */
import { createSharedMemory } from './sharedMemory'

const LIFE = 1000

beforeEach(() => {
  jest.useFakeTimers()
})
afterEach(() => {
  jest.useRealTimers()
})

test('a full memory loses the oldest values of the owner with the most', () => {
  const memory = createSharedMemory<string>(100, LIFE)
  memory.keep('Robin', 'post', 'Good luck!', 10)
  for (let index = 0; index < 1000; index += 1) memory.keep('Kit', `${index}`, 'Spam', 10)
  memory.keep('Sam', 'trade', 'Accepted', 40)
  // Before the trade, Robin has 10 and Kit 90, in "991" to "999". The trade brings the total to
  // 140, so Kit, who has the most throughout, loses four values, up to "994". Seven remain, each
  // with its timer.
  const names = ['post', 'trade', '993', '994', '995', '999']
  expect(names.filter((name) => memory.get(name))).toEqual(['post', 'trade', '995', '999'])
  // A timer would keep its value in the computer's memory.
  expect(jest.getTimerCount()).toBe(7)
  jest.advanceTimersByTime(LIFE)
  expect(names.filter((name) => memory.get(name))).toEqual([])
})

test('a value that is replaced or forgotten takes up no room', () => {
  const memory = createSharedMemory<string>(100, LIFE)
  memory.keep('Robin', 'post', 'Good luck!', 50)
  // The post and one offer fill the memory exactly. If a replaced or forgotten offer still
  // counted, the next would push out the post, the oldest value.
  for (let index = 0; index < 10; index += 1) {
    memory.keep('Robin', 'offer', 'First', 50)
    memory.keep('Robin', 'offer', 'Second', 50)
    memory.forget('offer')
  }
  expect(memory.get('post')).toBe('Good luck!')
})
