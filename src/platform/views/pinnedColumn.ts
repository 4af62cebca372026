import type { Animated } from 'react-native'

export type AnimatedNumber = Animated.Value | Animated.AnimatedInterpolation<number>

export interface ColumnScroll {
  /** How far its table has scrolled beyond the point where the column stays; moves it natively. */
  readonly scrollOffset: AnimatedNumber
  /** The width that the column loses before it stays: its content stands still meanwhile. */
  readonly contentShrink: number
  /** How far the table scrolls before the column stays, which is all that a browser needs. */
  readonly offset: number
}

/** Of the table around such columns: whether it has scrolled sideways at all. */
export const besideColumns = (_isScrolled: boolean): object => ({})

/** The styles that keep a column of a table in view while the others scroll beneath it. */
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

/** For the table around such a column: what the keyboard reaches comes into view beside it. */
export const besideColumn = (_width: number): object => ({})
