/*
 * Plays taps around a view change on a fake clock, to check which ones `isStrayTap` reports. The
 * module under test remembers the last tap, so the order of calls matters and state carries over
 * from one test to the next. That is why the clock must move on between tests, far beyond
 * `DOUBLE_TAP`.
 */
import { noteViewChange } from '@/platform/system/viewChanges'
import { isStrayTap } from './doubleTap'

// The taps of one test are long past when the next one begins.
let now = Date.now()
beforeEach(() => {
  now += 60_000
  jest.useFakeTimers({ now })
})

const BUTTON = { x: 200, y: 880 }

/**
 * Times are in ms after the first tap. `closesAfter` can't exceed `tapsAfter`, because the clock
 * only moves forward.
 */
interface SecondTap {
  readonly closesAfter: number
  readonly isSingle?: boolean
  readonly place?: typeof BUTTON
  readonly tapsAfter: number
}

test.each<[string, SecondTap, boolean]>([
  ['the second tap of a double tap', { closesAfter: 100, tapsAfter: 180 }, true],
  ['an impatient tap just after a late answer', { closesAfter: 900, tapsAfter: 1000 }, true],
  ['a tap on the screen below, a moment later', { closesAfter: 100, tapsAfter: 500 }, false],
  ['a quick tap elsewhere', { closesAfter: 100, tapsAfter: 180, place: { x: 40, y: 30 } }, false],
  ['a single click of a mouse', { closesAfter: 100, tapsAfter: 180, isSingle: true }, false],
])('after a tap that closes a screen: %s', (_name, second, isStray) => {
  const { closesAfter, isSingle = false, place = BUTTON, tapsAfter } = second
  const start = Date.now()
  expect(isStrayTap({ time: start, ...BUTTON })).toBe(false)
  jest.advanceTimersByTime(closesAfter)
  noteViewChange()
  jest.advanceTimersByTime(tapsAfter - closesAfter)
  // With 900 and 1000, the first tap is over 300 ms old, but the change only 100 ms, so the tap is
  // stray. With 100 and 500, the gaps are 500 and 400 ms, so it isn't.
  expect(isStrayTap({ isSingle, time: start + tapsAfter, ...place })).toBe(isStray)
})

test('all taps of a burst are stray, but quick taps on a screen that stays are not', () => {
  const tap = () => {
    jest.advanceTimersByTime(150)
    return isStrayTap({ time: Date.now(), ...BUTTON })
  }
  expect([tap(), tap()]).toEqual([false, false])
  noteViewChange()
  // The change has the same time as the second tap, which still counts as a change after it. Stray
  // taps keep the old `handledAt`, so the whole burst stays before the change.
  expect([tap(), tap(), tap()]).toEqual([true, true, true])
  jest.advanceTimersByTime(500)
  expect([tap(), tap()]).toEqual([false, false])
})
