import type { PropsWithChildren } from 'react'
import { RefreshControl, StyleSheet } from 'react-native'
import {
  VirtualizedScrollView,
  type VirtualizedScrollViewProps,
} from '../scroll/VirtualizedScrollView'
import { COLORS } from '../theme/colors'

export interface ScreenScrollProps {
  /** The content scrolls if `scroll`, `scrollAnimated` or `scrollRef` is set. */
  readonly scroll?: boolean | undefined
  readonly scrollAnimated?: boolean | undefined
  readonly scrollRef?: VirtualizedScrollViewProps['ref']
  readonly onScroll?: VirtualizedScrollViewProps['onScroll']
  /** If set, even to false, the user can pull the content down to refresh it. */
  readonly refreshing?: boolean | undefined
  readonly onRefresh?: (() => void) | undefined
  readonly refreshTintColor?: string | undefined
}

export const ScreenScroll = (props: PropsWithChildren<ScreenScrollProps>) => {
  const { children, onRefresh, onScroll, refreshing, refreshTintColor } = props
  const { scroll, scrollAnimated, scrollRef } = props
  if (!scroll && !scrollAnimated && !scrollRef) return children
  return (
    <VirtualizedScrollView
      animated={scrollAnimated}
      // The colour comes from the screen's container.
      backgroundColor={COLORS.TRANSPARENT}
      onScroll={onScroll}
      ref={scrollRef}
      refreshControl={
        refreshing === undefined ? undefined : (
          <RefreshControl
            colors={refreshTintColor ? [refreshTintColor] : undefined}
            onRefresh={onRefresh}
            refreshing={refreshing}
          />
        )
      }
      scrollEventThrottle={1}
      style={styles.scroll}
    >
      {children}
    </VirtualizedScrollView>
  )
}

const styles = StyleSheet.create({ scroll: { height: '100%' } })
