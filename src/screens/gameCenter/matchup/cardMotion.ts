import type { CardPath } from '@/platform/views/pinnedCard'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'

/** How a card at the top of a page moves by how far that has scrolled. */
export const cardMotion = (scrollOffset: AnimatedNumber, { collapse, hold, top }: CardPath) => {
  const held = top + hold
  const closed = held + collapse
  return {
    /** How far it has closed. */
    collapsed: scrollOffset.interpolate({
      extrapolate: 'clamp',
      inputRange: [held, closed],
      outputRange: [0, collapse],
    }),
    /** From 0 to 1, as it widens to the edges of the screen. */
    expanded: scrollOffset.interpolate({
      extrapolate: 'clamp',
      inputRange: [top, held],
      outputRange: [0, 1],
    }),
    /** How far it has moved down its page, to stay in view. */
    shift: scrollOffset.interpolate({
      extrapolateLeft: 'clamp',
      inputRange: [top, held, closed, closed + 1],
      outputRange: [0, hold, hold, hold + 1],
    }),
  }
}
