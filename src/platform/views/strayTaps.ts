import { lastViewChange } from '../system/viewChanges'

interface Control {
  contains(other: Control | null): boolean
}

export interface Tap {
  /** What the finger has touched. */
  readonly control: Control
  /** Whether the browser knows that this tap doesn't continue a double tap. */
  readonly isSingle?: boolean
  /** Time of the touch itself, by the clock of `performance.now()`. The app may handle it later. */
  readonly time: number
  readonly x: number
  readonly y: number
}

/** In ms. Nobody can see a change and tap in less time. */
const REACTION = 300
/** In points. Two taps this close to each other can be a double tap. */
const REACH = 24

let last: Tap | undefined

/**
 * Whether a tap was meant for what was at its place before: it repeats the last tap, but hits another
 * control, which the user can't have seen yet.
 */
export const isStrayTap = (tap: Tap) =>
  last !== undefined &&
  !tap.isSingle &&
  Math.hypot(tap.x - last.x, tap.y - last.y) <= REACH &&
  tap.time - Math.max(last.time, lastViewChange()) < REACTION &&
  !tap.control.contains(last.control) &&
  !last.control.contains(tap.control)

/** Must be called once for each tap. Returns whether it is stray. */
export const noteTap = (tap: Tap) => {
  const isStray = isStrayTap(tap)
  // After a stray tap, further quick ones are stray, too.
  last = last && isStray ? { ...last, time: tap.time } : tap
  return isStray
}

/** Must be called if the last tap has turned out to be none. */
export const forgetTap = () => {
  last = undefined
}
