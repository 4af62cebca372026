import type { GestureResponderEvent } from 'react-native'

/** Within these milliseconds and points a tap belongs to the one before it. */
export const DOUBLE_TAP = 300
const REACH = 24

let last = { area: {}, time: Number.NEGATIVE_INFINITY, x: 0, y: 0 }

/** When the finger was there; by the time that its tap is handled a new screen may have been drawn. */
const timeOf = (touch: GestureResponderEvent['nativeEvent']) =>
  'timeStamp' in touch && typeof touch.timeStamp === 'number'
    ? touch.timeStamp
    : touch.timestamp || Date.now()

/**
 * Whether a tap is the rest of a double tap on another area, such as the way home: the first tap
 * has brought a new screen under the finger by then.
 */
export const belongsToTapBefore = (area: object, event?: GestureResponderEvent) => {
  const touch = event?.nativeEvent
  // A key or a screen reader presses without a place.
  if (!touch?.pageX || !touch.pageY) return false
  const { pageX: x, pageY: y } = touch
  const before = last
  last = { area, time: timeOf(touch), x, y }
  const isNear = Math.hypot(x - before.x, y - before.y) <= REACH
  // A browser counts the taps in a row itself.
  const isSingle = 'detail' in touch && touch.detail === 1
  return !isSingle && before.area !== area && isNear && last.time - before.time < DOUBLE_TAP
}
