/*
 * Checks which taps `noteTap` calls stray, for pairs of taps and for quick bursts. Taps get their
 * times from a mocked clock, and `noteViewChange` marks the moments at which the screen changes.
 * `noteTap` remembers the last tap even between tests, so the clock moves on by a minute before
 * each of them.
 */
import { noteViewChange } from '../system/viewChanges'
import { noteTap, type Tap } from './strayTaps'

/**
 * Contains itself and the given part, which is all that `noteTap` asks of a control.
 */
const controlWith = (part?: object) => {
  const control = { contains: (other: object | null) => other === control || other === part }
  return control
}
/**
 * `BUTTON` contains `ICON`, so a tap on one after the other stays on the same control. `BELOW` is
 * related to neither.
 */
const ICON = controlWith()
const BUTTON = controlWith(ICON)
const BELOW = controlWith()

const PLACE = { control: BUTTON, x: 200, y: 880 }

// The taps of one test are long past when the next one begins.
beforeAll(() => jest.useFakeTimers())
beforeEach(() => jest.advanceTimersByTime(60_000))

interface SecondTap extends Partial<Tap> {
  /** When the screen changes, and when the tap is made: in ms after the first tap. */
  readonly changes?: number
  readonly taps: number
}

// Without `changes`, the time of the first tap counts as the change. A tap made at 500 but handled
// after a change at 900 gives 500 − 900 = −400, less than 300 and so stray. With a change at 100,
// it gives 400 and counts.
test.each<[string, SecondTap, boolean]>([
  ['the second tap of a double tap', { changes: 100, taps: 180 }, true],
  ['the second tap on a row that has moved there', { taps: 180 }, true],
  ['an impatient tap just before a slow screen opens', { changes: 900, taps: 500 }, true],
  ['an impatient tap just after a late answer', { changes: 900, taps: 1000 }, true],
  ['a tap a moment later', { changes: 100, taps: 500 }, false],
  ['a quick tap on the same control', { changes: 100, control: BUTTON, taps: 180 }, false],
  ['a quick tap on its icon', { changes: 100, control: ICON, taps: 180 }, false],
  ['a quick tap elsewhere', { changes: 100, taps: 180, x: 40 }, false],
  ['a single click of a mouse', { changes: 100, isSingle: true, taps: 180 }, false],
])('after a tap that changes the screen: %s', (_name, { changes, taps, ...tap }, isStray) => {
  const start = performance.now()
  expect(noteTap({ ...PLACE, time: start })).toBe(false)
  if (changes) {
    jest.advanceTimersByTime(changes)
    noteViewChange()
  }
  // `tap` comes after the defaults, so a row can replace the control or the place. The clock isn't
  // moved to `taps`, since a tap may be handled later than it was made.
  expect(noteTap({ ...PLACE, control: BELOW, ...tap, time: start + taps })).toBe(isStray)
})

test.each<[string, readonly (readonly [Tap['control'], boolean])[]]>([
  [
    'what has opened below the finger can be pressed once it has been in view for 0.3 s',
    [
      [BELOW, true],
      [BELOW, true],
      [BELOW, false],
    ],
  ],
  [
    'each further screen that opens there has to be in view for 0.3 s, too',
    [
      [BELOW, true],
      [controlWith(), true],
      [controlWith(), true],
    ],
  ],
  [
    'a button that disappears for a moment can be pressed as soon as it is back',
    [
      [BELOW, true],
      [BUTTON, false],
    ],
  ],
])('in a burst of taps, %s', (_name, taps) => {
  // Taps follow each other every 140 ms. The change comes with the second one, so `BELOW` has been
  // in view for 140, 280 and 420 ms at its three taps, and only the last reaches 300. A control
  // that is new at a tap counts from the tap before it, so it is again at 140.
  const isStray = (control: Tap['control']) => {
    jest.advanceTimersByTime(140)
    return noteTap({ ...PLACE, control, time: performance.now() })
  }
  expect([isStray(BUTTON), isStray(BUTTON)]).toEqual([false, false])
  noteViewChange()
  expect(taps.map(([control]) => isStray(control))).toEqual(taps.map(([, expected]) => expected))
})
