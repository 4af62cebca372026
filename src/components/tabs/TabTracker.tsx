import { Analytics } from '@/config/analytics/Analytics'
import { useShown } from '@/loading/useShown'
import type { ViewTrackingData } from '@/tracking/trackingData'

interface Props {
  /** Whether the tab or screen is in view. */
  readonly isFocused: boolean
  readonly pageAnalytics: ViewTrackingData
}

/** Reports a page view each time its tab or screen comes into view. */
export const TabTracker = ({ isFocused, pageAnalytics }: Props) => {
  useShown(isFocused, () => {
    Analytics.shared.trackViewWithRecomputedPropertiesCheck(pageAnalytics)
  })
  return null
}
