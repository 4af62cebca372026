import type { PropsWithChildren } from 'react'
import { RefreshControl, StyleSheet } from 'react-native'
import {
  VirtualizedScrollView,
  type VirtualizedScrollViewProps,
} from '../scroll/VirtualizedScrollView'
import { COLORS } from '../theme/colors'

export interface ScreenScrollProps {
  /** Any of these three makes the content scroll. */
  readonly scroll?: boolean | undefined
  readonly scrollAnimated?: boolean | undefined
  readonly scrollRef?: VirtualizedScrollViewProps['ref']
  readonly onScroll?: VirtualizedScrollViewProps['onScroll']
  /** With either value the content can be pulled down to refresh it. */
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
      // The frame's colour shows through.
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
