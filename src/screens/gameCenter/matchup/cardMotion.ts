import { useCallback, useMemo, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { useScrollOffset } from '@/components/scroll/useScrollOffset'
import { isTablet } from '@/platform/system/device'
import type { CardPath } from '@/platform/views/pinnedCard'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'

/** Animated values of a card that stays at the top of a scrolling page. */
export const cardMotion = (scrollOffset: AnimatedNumber, { collapse, hold, top }: CardPath) => {
  const held = top + hold
  const closed = held + collapse
  return {
    /** How far the card has collapsed. */
    collapsed: scrollOffset.interpolate({
      extrapolate: 'clamp',
      inputRange: [held, closed],
      outputRange: [0, collapse],
    }),
    /** From 0 to 1, while the card widens to the edges of the screen. */
    expanded: scrollOffset.interpolate({
      extrapolate: 'clamp',
      inputRange: [top, held],
      outputRange: [0, 1],
    }),
    /** How far the card has moved down the page, to stay visible. */
    shift: scrollOffset.interpolate({
      extrapolateLeft: 'clamp',
      inputRange: [top, held, closed, closed + 1],
      outputRange: [0, hold, hold, hold + 1],
    }),
  }
}

/** Scroll distance during which the whole card stays at the top. */
const HOLD = isTablet() ? 142 : 102

/** Moves the shown card while the page scrolls. The card's top `head` pixels scroll away first. */
export const useCardMotion = (shownId: string, head: number) => {
  const { onScroll, scrollOffset } = useScrollOffset()
  const [heightAbove, setHeightAbove] = useState(0)
  const measureAbove = ({ nativeEvent }: LayoutChangeEvent) =>
    setHeightAbove(nativeEvent.layout.height)

  const [distances, setDistances] = useState<Readonly<Record<string, number>>>({})
  const noteDistance = useCallback(
    (id: string, distance: number) =>
      setDistances((held) => (held[id] === distance ? held : { ...held, [id]: distance })),
    [],
  )
  const collapse = Math.max(0, distances[shownId] ?? 0)
  const pinned = useMemo(() => {
    const path = { collapse, hold: HOLD, top: heightAbove + head }
    return { ...cardMotion(scrollOffset, path), path }
  }, [collapse, head, heightAbove, scrollOffset])
  return { ...pinned, measureAbove, noteDistance, onScroll }
}
