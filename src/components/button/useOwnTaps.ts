import { useState } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { belongsToTapBefore } from './doubleTap'

/**
 * For a pressable area without `TouchableDebounce`. If the two taps of a double tap hit different
 * areas, because the first has opened something, the second is ignored.
 */
export const useOwnTaps = (press: (() => void) | undefined) => {
  const [area] = useState({})
  return (event?: GestureResponderEvent) => {
    if (!belongsToTapBefore(area, event)) press?.()
  }
}
