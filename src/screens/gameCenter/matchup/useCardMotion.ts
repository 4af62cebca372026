import { useCallback, useMemo, useState } from 'react'
import type { LayoutChangeEvent } from 'react-native'
import { useScrollOffset } from '@/components/scroll/useScrollOffset'
import { isTablet } from '@/platform/system/device'
import { cardMotion } from './cardMotion'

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
