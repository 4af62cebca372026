import { useCallback, useMemo, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { useScrollOffset } from '@/components/scroll/useScrollOffset'
import { isTablet } from '@/platform/system/device'
import type { CardPath } from '@/platform/views/pinnedCard'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'

/** How a card at the top of a page moves by how far that has scrolled. */
export const cardMotion = (scrollOffset: AnimatedNumber, { collapse, hold, top }: CardPath) => {
  const held = top + hold
  const closed = held + collapse
  return {
    /** How far it has closed. */
    collapsed: scrollOffset.interpolate({
      extrapolate: 'clamp',
      inputRange: [held, closed],
      outputRange: [0, collapse],
    }),
    /** From 0 to 1, as it widens to the edges of the screen. */
    expanded: scrollOffset.interpolate({
      extrapolate: 'clamp',
      inputRange: [top, held],
      outputRange: [0, 1],
    }),
    /** How far it has moved down its page, to stay in view. */
    shift: scrollOffset.interpolate({
      extrapolateLeft: 'clamp',
      inputRange: [top, held, closed, closed + 1],
      outputRange: [0, hold, hold, hold + 1],
    }),
  }
}

/** How far the page scrolls while a card stays whole at its top. */
const HOLD = isTablet() ? 142 : 102

/** Moves the card that is shown as its page scrolls; `head` is what scrolls away of it. */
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
