import type { AnimatedNumber } from './pinnedColumn'

/**
 * What keeps a row in view once the page has scrolled past it, and shows the backdrop that it
 * needs there, by how far the page has scrolled beyond the row.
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
