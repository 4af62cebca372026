import { useSyncExternalStore } from 'react'
import { observed } from '@/util/observed'

/** How much room the question for consent takes below the app, in points. */
export const bannerHeight = observed(0)

/** For what lies at the foot of the window, which would cover the question. */
export const useBannerHeight = (): number =>
  useSyncExternalStore(bannerHeight.subscribe, bannerHeight.get)
