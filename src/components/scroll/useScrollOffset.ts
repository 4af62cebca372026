import { useMemo, useState } from 'react'
import { Animated } from 'react-native'
import { hasNativeDriver } from '@/platform/views/nativeDriver'

/** The page's scroll offset as an animated value, for views that move with the page. */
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
