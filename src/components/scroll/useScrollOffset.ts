import { type RefObject, useMemo, useRef, useState } from 'react'
import { Animated, type LayoutChangeEvent, type ScrollView } from 'react-native'
import { hasNativeDriver } from '@/platform/views/nativeDriver'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'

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
 * The scroll offset, counted from the top of the view that gets `onLayout`. Animated values follow
 * the view's place without drawing it again.
 */
export const useScrollPastTop = (offset: AnimatedNumber) => {
  const top = useRef(0)
  const [scroll] = useState(() => {
    const animatedTop = new Animated.Value(0)
    return {
      onLayout: ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
        top.current = layout.y
        animatedTop.setValue(layout.y)
      },
      scrollOffset: Animated.subtract(offset, animatedTop),
    }
  })
  return { ...scroll, top }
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
