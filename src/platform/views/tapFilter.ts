import type { ViewProps } from 'react-native'

export interface Tap {
  /** Whether the browser knows that this tap doesn't continue a double tap. */
  readonly isSingle?: boolean
  /** Time of the touch itself (ms), because drawing a new screen can delay its handling. */
  readonly time: number
  readonly x: number
  readonly y: number
}

/**
 * Returns properties for the view around the whole app. Taps for which `isUnwanted` returns true
 * then press nothing.
 */
export const filterTaps = (isUnwanted: (tap: Tap) => boolean): ViewProps => ({
  onStartShouldSetResponderCapture: ({ nativeEvent: { pageX, pageY, timestamp } }) =>
    isUnwanted({ time: timestamp, x: pageX, y: pageY }),
})
