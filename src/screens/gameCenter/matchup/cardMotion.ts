import { useCallback, useLayoutEffect, useMemo, useState } from 'react'
import { Animated } from 'react-native'
import { isTablet } from '@/platform/system/device'
import type { CardPath } from '@/platform/views/pinnedCard'

/** Scroll distance during which the whole card stays at the top. */
const HOLD = isTablet() ? 142 : 102

interface Measures {
  /** How far the shown card collapses. */
  readonly collapse: Animated.Value
  /** Height of the content above the cards. */
  readonly heightAbove: Animated.Value
  readonly scrollOffset: Animated.Value
}

/**
 * Animated values of a card that stays at the top of a scrolling page. The card's top `head` pixels
 * scroll away first. The measures are animated values, too, so that a new one doesn't redraw cards.
 */
export const cardMotion = (
  { collapse, heightAbove, scrollOffset }: Measures,
  head: number,
  hold = HOLD,
) => {
  const scrolled = Animated.subtract(scrollOffset, heightAbove)
  const held = head + hold
  const whileHeld = (distance: number) =>
    scrolled.interpolate({
      extrapolate: 'clamp',
      inputRange: [head, held],
      outputRange: [0, distance],
    })
  const afterwards = scrolled.interpolate({
    extrapolateLeft: 'clamp',
    inputRange: [held, held + 1],
    outputRange: [0, 1],
  })
  const onceCollapsed = Animated.subtract(afterwards, collapse).interpolate({
    extrapolateLeft: 'clamp',
    inputRange: [0, 1],
    outputRange: [0, 1],
  })
  return {
    /** How far the card has collapsed. */
    collapsed: Animated.subtract(afterwards, onceCollapsed),
    /** From 0 to 1, while the card widens to the edges of the screen. */
    expanded: whileHeld(1),
    /** How far the card has moved down the page, to stay visible. */
    shift: Animated.add(whileHeld(hold), onceCollapsed),
  }
}

/** Moves the shown card while the page scrolls. */
export const useCardMotion = (
  shownId: string,
  head: number,
  { heightAbove, scrollOffset }: Omit<Measures, 'collapse'>,
) => {
  const [distances, setDistances] = useState<Readonly<Record<string, number>>>({})
  const noteDistance = useCallback(
    (id: string, distance: number) =>
      setDistances((held) => (held[id] === distance ? held : { ...held, [id]: distance })),
    [],
  )
  const distance = Math.max(0, distances[shownId] ?? 0)
  const [collapse] = useState(() => new Animated.Value(0))
  useLayoutEffect(() => collapse.setValue(distance), [collapse, distance])
  const motion = useMemo(
    () => cardMotion({ collapse, heightAbove, scrollOffset }, head),
    [collapse, head, heightAbove, scrollOffset],
  )
  const path: CardPath = { collapse: distance, hold: HOLD }
  return { ...motion, noteDistance, path }
}
