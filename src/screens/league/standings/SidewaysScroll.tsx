/*
 * Wraps the table in a horizontal scroll view that reports its position in two ways. Scroll events
 * write the position into the caller's `offset`, which can drive animations without a render,
 * while a boolean in context tells only whether the position is above 0. Components that read the
 * context render again when that boolean flips, not on each event.
 */
import { createContext, type PropsWithChildren, useContext, useState } from 'react'
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  StyleSheet,
} from 'react-native'
import { hasNativeDriver } from '@/platform/views/nativeDriver'
import { besideColumn } from '@/platform/views/pinnedColumn'

const Scrolled = createContext(false)

/** Whether the table is scrolled sideways. A change doesn't redraw the whole table. */
export const useIsScrolled = () => useContext(Scrolled)

interface Props {
  /** Follows the scroll position. */
  readonly offset: Animated.Value
  /** Width of the cells that don't scroll. */
  readonly pinnedWidth: number
}

/** Scrolls all rows sideways together. */
export const SidewaysScroll = ({ children, offset, pinnedWidth }: PropsWithChildren<Props>) => {
  const [isScrolled, setScrolled] = useState(false)
  // Made once, so the handler stays the same across renders. It stays bound to the `offset` of the
  // first render, so the caller has to keep passing the same value.
  const [followScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
      useNativeDriver: hasNativeDriver,
      // Setting the same boolean again has no effect on the table: a move from 5 to 80 changes
      // nothing, and a bounce to -10 counts as not scrolled.
      listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        setScrolled(nativeEvent.contentOffset.x > 0),
    }),
  )
  return (
    <Scrolled value={isScrolled}>
      <Animated.ScrollView
        {...besideColumn(pinnedWidth)}
        contentContainerStyle={styles.content}
        horizontal
        nestedScrollEnabled
        onScroll={followScroll}
        scrollEventThrottle={16}
        showsHorizontalScrollIndicator={false}
      >
        {children}
      </Animated.ScrollView>
    </Scrolled>
  )
}

const styles = StyleSheet.create({ content: { minWidth: '100%' } })
