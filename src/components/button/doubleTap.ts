import type { GestureResponderEvent } from 'react-native'

/** Two taps within this time (ms) and distance (points) are a double tap. */
export const DOUBLE_TAP = 300
const REACH = 24

let last = { area: {}, time: Number.NEGATIVE_INFINITY, x: 0, y: 0 }

/** The time of the touch itself, because drawing a new screen can delay its handling. */
const timeOf = (touch: GestureResponderEvent['nativeEvent']) =>
  'timeStamp' in touch && typeof touch.timeStamp === 'number'
    ? touch.timeStamp
    : touch.timestamp || Date.now()

/**
 * Whether this is the second tap of a double tap whose first tap was on another area. The first tap
 * may have opened a new screen, where the second one must do nothing.
 */
export const belongsToTapBefore = (area: object, event?: GestureResponderEvent) => {
  const touch = event?.nativeEvent
  // Presses by keys and screen readers have no position.
  if (!touch?.pageX || !touch.pageY) return false
  const { pageX: x, pageY: y } = touch
  const before = last
  last = { area, time: timeOf(touch), x, y }
  const isNear = Math.hypot(x - before.x, y - before.y) <= REACH
  // Browsers count consecutive taps in `detail`.
  const isSingle = 'detail' in touch && touch.detail === 1
  return !isSingle && before.area !== area && isNear && last.time - before.time < DOUBLE_TAP
}
