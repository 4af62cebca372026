import { useState } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { belongsToTapBefore } from './doubleTap'

/**
 * For a pressable area without `TouchableDebounce`. Ignores the second tap of a double tap if the
 * first was on another area, since the first may have opened a new screen.
 */
export const useOwnTaps = (press: (() => void) | undefined) => {
  const [area] = useState({})
  return (event?: GestureResponderEvent) => {
    if (!belongsToTapBefore(area, event)) press?.()
  }
}
