import type { Animated } from 'react-native'

export type AnimatedNumber = Animated.Value | Animated.AnimatedInterpolation<number>

export interface ColumnScroll {
  /** How far the table has scrolled since the column was pinned. Only used on Android. */
  readonly scrollOffset: AnimatedNumber
  /** The width that the column loses before it is pinned. Its content doesn't move meanwhile. */
  readonly contentShrink: number
  /** How far the table scrolls before the column is pinned. Only used in browsers. */
  readonly offset: number
}

/** The style of the table around pinned columns. Only browsers need one. */
export const besideColumns = (_isScrolled: boolean): object => ({})

/** Styles that keep a table's column visible while the others scroll below it. */
export const pinnedColumn = ({ contentShrink: shrink, scrollOffset }: ColumnScroll) => ({
  column: {
    transform: [
      {
        translateX: scrollOffset.interpolate({
          extrapolateLeft: 'clamp',
          inputRange: [0, 1],
          outputRange: [0, 1],
        }),
      },
    ],
  },
  frame: undefined,
  content: shrink > 0 && {
    transform: [
      {
        translateX: scrollOffset.interpolate({
          extrapolate: 'clamp',
          inputRange: [-shrink, 0],
          outputRange: [0, shrink],
        }),
      },
    ],
  },
})

/** Properties of the table around pinned columns. Only browsers need some. */
export const besideColumn = (_width: number): object => ({})
