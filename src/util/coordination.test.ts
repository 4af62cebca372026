/*
 * Tests the helpers for shared runs, queues and time limits. Records such as `runs` and `told`
 * show when a task really ran, and the timeout tests use Jest's fake timers, so three seconds pass
 * at once.
 */
import { createQueue, pause, synchronizedPromise, timeout } from './coordination'

describe('synchronizedPromise', () => {
  test('simultaneous calls with equal arguments share one run; a later call starts a new one', async () => {
    let runs = 0
    const ask = synchronizedPromise(async ({ a, b }: { a: number; b: string }) => {
      runs += 1
      return `${a}${b} in run ${runs}`
    })
    const answers = await Promise.all([ask({ a: 1, b: 'x' }), ask({ b: 'x', a: 1 })])
    // The two calls name their arguments in a different order but still share a run, because the
    // key is made from sorted entries.
    expect(answers).toEqual(['1x in run 1', '1x in run 1'])
    expect(await Promise.all([ask({ a: 1, b: 'x' }), ask({ a: 2, b: 'x' })])).toEqual([
      '1x in run 2',
      '2x in run 3',
    ])
  })

  test('a failure reaches every caller, and the next call tries again', async () => {
    // If the first two calls didn't share a run, the second would take `up` and be fulfilled.
    const results = [Promise.reject(new Error('down')), Promise.resolve('up')]
    const ask = synchronizedPromise(() => results.shift() ?? Promise.resolve('none'))
    const first = await Promise.allSettled([ask({}), ask({})])
    expect(first.map(({ status }) => status)).toEqual(['rejected', 'rejected'])
    expect(await ask({})).toBe('up')
  })
})

test('a queue runs its tasks one at a time, even after a failure', async () => {
  const inTurn = createQueue()
  const told: string[] = []
  const run = (name: string, ms: number) =>
    inTurn(async () => {
      told.push(`${name} begins`)
      await pause(ms)
      told.push(`${name} ends`)
      if (name === 'save') throw new Error('full')
      return name
    })
  // The failing task takes 5 ms and the next one 0, so if they overlapped, `remove ends` would
  // come before `save ends`.
  const outcomes = await Promise.allSettled([run('save', 5), run('remove', 0)])
  expect(outcomes.map(({ status }) => status)).toEqual(['rejected', 'fulfilled'])
  expect(told).toEqual(['save begins', 'save ends', 'remove begins', 'remove ends'])
})

describe('timeout', () => {
  beforeEach(() => jest.useFakeTimers())
  afterEach(() => jest.useRealTimers())

  test('fails when there is no answer in time', async () => {
    const waiting = timeout(new Promise(() => undefined), 3000)
    // The expectation is attached before the clock moves, so the rejection already has a handler
    // when it happens.
    const outcome = expect(waiting).rejects.toThrow('Operation timed out')
    jest.advanceTimersByTime(3000)
    await outcome
  })

  test('passes an early answer on and leaves no timer behind', async () => {
    expect(await timeout(Promise.resolve('here'), 3000)).toBe('here')
    // The timer is cleared in a `finally` that runs after the result is passed on, so the test
    // yields once more before it counts.
    await Promise.resolve()
    expect(jest.getTimerCount()).toBe(0)
  })
})
