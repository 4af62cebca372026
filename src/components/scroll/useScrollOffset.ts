import { type RefObject, useMemo, useState } from 'react'
import { Animated, type ScrollView } from 'react-native'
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

/**
 * Scrolls a page up to `y` if it is further down. Without an animation, taps on Android would miss
 * the views that move with the page: React learns only at an animation's end where they are.
 */
export const scrollUpTo = (
  page: RefObject<Pick<ScrollView, 'scrollTo'> | null>,
  scrollOffset: Animated.Value,
  y: number,
) =>
  scrollOffset.stopAnimation((scrolled) => {
    if (scrolled > y) page.current?.scrollTo({ animated: hasNativeDriver, y })
  })
