import { useSyncExternalStore } from 'react'
import { observed } from '@/util/observed'

/** Height of the consent banner below the app, in points. */
export const bannerHeight = observed(0)

/** For elements at the bottom of the window, which would otherwise cover the banner. */
export const useBannerHeight = (): number =>
  useSyncExternalStore(bannerHeight.subscribe, bannerHeight.get)
