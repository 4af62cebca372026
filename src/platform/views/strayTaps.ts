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

const LONG_AGO = Number.NEGATIVE_INFINITY

interface LastTap extends Tap {
  /** The control that the user pressed last. Stray taps press nothing. */
  readonly pressed: Control
  /** The earliest time at which `control` can have come into view at the tap's place. */
  readonly since: number
}

let last: LastTap | undefined

/** The earliest time at which the tapped control can have come into view at its place. */
const inViewSince = ({ control, isSingle, x, y }: Tap) => {
  if (!last || isSingle || Math.hypot(x - last.x, y - last.y) > REACH) return LONG_AGO
  // A button that disappears for a moment and comes back is still the one that the user means.
  if (control.contains(last.pressed) || last.pressed.contains(control)) return LONG_AGO
  const changedAt = Math.max(last.time, lastViewChange())
  return control === last.control ? Math.min(last.since, changedAt) : changedAt
}

/**
 * Whether a tap was meant for what was at its place before: the user can't have seen yet what is
 * there now.
 */
export const isStrayTap = (tap: Tap) => tap.time - inViewSince(tap) < REACTION

/** Must be called once for each tap. Returns whether it is stray. */
export const noteTap = (tap: Tap) => {
  const isStray = isStrayTap(tap)
  const pressed = last && isStray ? last.pressed : tap.control
  last = { ...tap, pressed, since: inViewSince(tap) }
  return isStray
}

/** Must be called if the last tap has turned out to be none. */
export const forgetTap = () => {
  last = undefined
}
