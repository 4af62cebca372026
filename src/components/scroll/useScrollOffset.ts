import { useMemo, useState } from 'react'
import { Animated } from 'react-native'
import { hasNativeDriver } from '@/platform/views/nativeDriver'

/** How far a page has scrolled down, for what moves with it, without any of the app's code. */
export const useScrollOffset = () => {
  const [scrollOffset] = useState(() => new Animated.Value(0))
  const onScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: scrollOffset } } }], {
        useNativeDriver: hasNativeDriver,
      }),
    [scrollOffset],
  )
  return { onScroll, scrollOffset }
}
