import type { PropsWithChildren } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { Gradient } from '@/platform/views/gradient'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'
import { usePinnedRow } from '@/platform/views/pinnedRow'
import { shadowColors, fixedRowStyles as styles } from './tableStyles'

interface Props {
  /** How far the page has scrolled past the top of the table. Without it, the rows scroll away. */
  readonly scrollOffset?: AnimatedNumber | undefined
}

/** The first rows of a table, which stay in view while the page scrolls. */
export const FixedRow = ({ children, scrollOffset }: PropsWithChildren<Props>) =>
  scrollOffset ? <PinnedRow scrollOffset={scrollOffset}>{children}</PinnedRow> : children

const PinnedRow = ({
  children,
  scrollOffset,
}: PropsWithChildren<{ readonly scrollOffset: AnimatedNumber }>) => {
  const { backdrop, row } = usePinnedRow(scrollOffset)
  return (
    <Animated.View {...row} style={[styles.container, row.style]} testID="fixedRowWithScrollOffset">
      <Animated.View
        {...backdrop}
        pointerEvents="none"
        style={[StyleSheet.absoluteFill, backdrop.style]}
      >
        <View style={styles.background} />
        <Gradient colors={shadowColors} style={styles.shadow} to="bottom" />
      </Animated.View>
      {children}
    </Animated.View>
  )
}
