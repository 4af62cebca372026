import { useSyncExternalStore } from 'react'
import { observed } from '@/util/observed'

/**
 * Height of the consent banner in points, without the part that covers the space for the phone's
 * navigation bar.
 */
export const bannerHeight = observed(0)

/** For elements at the bottom of the window, which would otherwise cover the banner. */
export const useBannerHeight = (): number =>
  useSyncExternalStore(bannerHeight.subscribe, bannerHeight.get)
