import type { CardPath } from '@/platform/views/pinnedCard'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'
import {
  COLLAPSED_HEADER_HEIGHT,
  EXPANDED_HEADER_HEIGHT,
  HEADER_STATS_HEIGHT,
} from './profileLayout'

const COLLAPSE = EXPANDED_HEADER_HEIGHT - COLLAPSED_HEADER_HEIGHT

/** Moves the tab bar and fades the parts of the header while the page scrolls. */
export const headerMotion = (scrollOffset: AnimatedNumber, adHeight: number) => {
  const closed = adHeight + COLLAPSE
  const fading = adHeight + HEADER_STATS_HEIGHT
  const halfway = (fading + closed) / 2
  const between = (start: number, end: number, outputRange: [number, number]) =>
    scrollOffset.interpolate({ extrapolate: 'clamp', inputRange: [start, end], outputRange })
  const path: CardPath = { collapse: COLLAPSE, hold: adHeight }
  return {
    path,
    /** Keeps the tab bar in place while the ad scrolls away, and later below the title bar. */
    shift: scrollOffset.interpolate({
      extrapolateLeft: 'clamp',
      inputRange: [0, adHeight, closed, closed + 1],
      outputRange: [0, adHeight, adHeight, adHeight + 1],
    }),
    /** Opacities of the rank, of the title bar's background and of the title. */
    rank: between(adHeight, adHeight + 1, [1, 0]),
    titleGround: between(fading, halfway, [0, 1]),
    title: between(halfway, closed, [0, 1]),
  }
}
