import type { CardPath } from '@/platform/views/pinnedCard'
import type { AnimatedNumber } from '@/platform/views/pinnedColumn'
import {
  COLLAPSED_HEADER_HEIGHT,
  EXPANDED_HEADER_HEIGHT,
  HEADER_STATS_HEIGHT,
} from './profileLayout'

const COLLAPSE = EXPANDED_HEADER_HEIGHT - COLLAPSED_HEADER_HEIGHT

/** How the tab bar and what lies above it follow the page, by how far that has scrolled. */
export const headerMotion = (scrollOffset: AnimatedNumber, adHeight: number) => {
  const closed = adHeight + COLLAPSE
  const fading = adHeight + HEADER_STATS_HEIGHT
  const halfway = (fading + closed) / 2
  const between = (start: number, end: number, outputRange: [number, number]) =>
    scrollOffset.interpolate({ extrapolate: 'clamp', inputRange: [start, end], outputRange })
  const path: CardPath = { collapse: COLLAPSE, hold: adHeight, top: 0 }
  return {
    path,
    /** How far the tab bar has moved down its page: it waits for the ad, and stays under the title. */
    shift: scrollOffset.interpolate({
      extrapolateLeft: 'clamp',
      inputRange: [0, adHeight, closed, closed + 1],
      outputRange: [0, adHeight, adHeight, adHeight + 1],
    }),
    /** Opacities: of the rank on the tab bar's edge, the title's ground and the title. */
    rank: between(adHeight, adHeight + 1, [1, 0]),
    titleGround: between(fading, halfway, [0, 1]),
    title: between(halfway, closed, [0, 1]),
  }
}
