import { useCallback, useMemo, useState } from 'react'
import { Animated, type LayoutChangeEvent } from 'react-native'
import { isTablet } from '@/platform/system/device'
import { hasNativeDriver } from '@/platform/views/nativeDriver'
import { cardMotion } from './cardMotion'

/** How far the page scrolls while a card stays whole at its top. */
const HOLD = isTablet() ? 142 : 102

/** Moves the card that is shown as its page scrolls; `head` is what scrolls away of it. */
export const useCardMotion = (shownId: string, head: number) => {
  const [scrollOffset] = useState(() => new Animated.Value(0))
  const onScroll = useMemo(
    () =>
      Animated.event([{ nativeEvent: { contentOffset: { y: scrollOffset } } }], {
        useNativeDriver: hasNativeDriver,
      }),
    [scrollOffset],
  )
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
