import type { GestureResponderEvent } from 'react-native'
import { NavigationService } from '@/navigation/NavigationService'
import { lastViewChange, noteViewChange } from '@/platform/system/viewChanges'
import type { Tap } from '@/platform/views/tapFilter'

/** Two taps within this time (ms) and distance (points) are a double tap. */
export const DOUBLE_TAP = 300
const REACH = 24

const NO_TAP: Tap = { time: -DOUBLE_TAP, x: 0, y: 0 }

/** Whether a tap is at the place of the one before, and can be the next one of a double tap. */
const isRepeated = (tap: Tap, before: Tap) =>
  !tap.isSingle && Math.hypot(tap.x - before.x, tap.y - before.y) <= REACH

let screenKey: string | undefined

/** Must be called when another screen may have come into view. */
export const noteScreen = () => {
  const { key } = NavigationService.getCurrentRoute()
  if (key !== screenKey) noteViewChange()
  screenKey = key
}

let last = { tap: NO_TAP, handledAt: 0 }

/**
 * Whether a tap was meant for a screen, a list or a dialog that has just opened or closed under the
 * finger: it repeats a tap from before that, and the user can't have seen the change yet.
 */
export const isStrayTap = (tap: Tap) => {
  const now = Date.now()
  const changedAt = lastViewChange()
  const isStray =
    isRepeated(tap, last.tap) &&
    changedAt >= last.handledAt &&
    (tap.time - last.tap.time < DOUBLE_TAP || now - changedAt < DOUBLE_TAP)
  // After a stray tap, further quick ones are stray, too.
  last = { handledAt: isStray ? last.handledAt : now, tap }
  return isStray
}

let lastPress = { area: {}, tap: NO_TAP }

/** The time of the touch itself, because drawing a new screen can delay its handling. */
const timeOf = (touch: GestureResponderEvent['nativeEvent']) =>
  'timeStamp' in touch && typeof touch.timeStamp === 'number'
    ? touch.timeStamp
    : touch.timestamp || Date.now()

/**
 * Whether this is the second tap of a double tap whose first tap was on another area of the screen.
 * The first tap may have changed what is under the finger.
 */
export const belongsToTapBefore = (area: object, event?: GestureResponderEvent) => {
  const touch = event?.nativeEvent
  // Presses by keys and screen readers have no position.
  if (!touch?.pageX || !touch.pageY) return false
  // Browsers count consecutive clicks in `detail`, but not always those of a finger.
  const isMouse = 'pointerType' in touch && touch.pointerType === 'mouse'
  const isSingle = isMouse && 'detail' in touch && touch.detail === 1
  const tap = { isSingle, time: timeOf(touch), x: touch.pageX, y: touch.pageY }
  const before = lastPress
  lastPress = { area, tap }
  return (
    area !== before.area && isRepeated(tap, before.tap) && tap.time - before.tap.time < DOUBLE_TAP
  )
}
