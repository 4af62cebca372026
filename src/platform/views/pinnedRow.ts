import type { AnimatedNumber } from './pinnedColumn'

/**
 * Keeps a row at the top after the page has scrolled past it, and shows its backdrop there.
 * `scrollOffset` is how far the page has scrolled past the row.
 */
export const usePinnedRow = (scrollOffset: AnimatedNumber) => {
  const shown = { inputRange: [0, 1], outputRange: [0, 1] }
  return {
    row: {
      style: {
        transform: [
          { translateY: scrollOffset.interpolate({ ...shown, extrapolateLeft: 'clamp' }) },
        ],
      },
    },
    backdrop: { style: { opacity: scrollOffset.interpolate({ ...shown, extrapolate: 'clamp' }) } },
  }
}
