import type { PropsWithChildren } from 'react'
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native'
import { Gradient } from '@/platform/views/gradient'
import { type AnimatedNumber, pinnedColumn } from '@/platform/views/pinnedColumn'
import { shadowColors, fixedColumnStyles as styles } from './tableStyles'

interface Props {
  /** How far the table has scrolled since the column became fixed. */
  readonly scrollOffset?: AnimatedNumber | undefined
  /** The column narrows by this much on its right before it becomes fixed. */
  readonly contentShrink?: number | undefined
  /** For browsers: how far the table scrolls before the column becomes fixed. */
  readonly offset?: number | undefined
  readonly even?: boolean | undefined
  readonly selected?: boolean | undefined
  readonly shadow?: boolean | undefined
  readonly style?: StyleProp<ViewStyle>
}

/** The first cells of a row, which stay in view while the table scrolls sideways. */
export const FixedColumn = ({
  children,
  contentShrink = 0,
  even,
  offset = contentShrink,
  scrollOffset,
  selected,
  shadow = true,
  style,
}: PropsWithChildren<Props>) => {
  const pinned = scrollOffset && pinnedColumn({ contentShrink, offset, scrollOffset })
  const content = pinned?.content
  return (
    <Animated.View
      style={[styles.container, pinned?.column, style]}
      testID="fixedColumnWithScrollOffset"
    >
      <View
        style={[
          styles.innerContainer,
          !content && styles.cells,
          pinned?.frame,
          even && styles.even,
          selected && styles.selected,
        ]}
      >
        {content ? (
          <Animated.View style={[styles.cells, content]}>{children}</Animated.View>
        ) : (
          children
        )}
      </View>
      {shadow ? (
        <Gradient colors={shadowColors} pointerEvents="none" style={styles.shadow} to="right" />
      ) : null}
    </Animated.View>
  )
}
