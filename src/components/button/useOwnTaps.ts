import { useState } from 'react'
import type { GestureResponderEvent } from 'react-native'
import { belongsToTapBefore } from './doubleTap'

/**
 * For a pressed area without `TouchableDebounce`: it leaves alone what is the rest of a double tap
 * on another one, and its own second tap doesn't reach what the first has brought there.
 */
export const useOwnTaps = (press: (() => void) | undefined) => {
  const [area] = useState({})
  return (event?: GestureResponderEvent) => {
    if (!belongsToTapBefore(area, event)) press?.()
  }
}
