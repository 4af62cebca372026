import { Analytics } from '@/config/analytics/Analytics'
import { useShown } from '@/navigation/useShown'
import type { ViewTrackingData } from '@/tracking/trackingData'

interface Props {
  /** Whether this tab is the current one of the screen in view. */
  readonly isFocused: boolean
  readonly pageAnalytics: ViewTrackingData
}

/** Reports a view each time its tab comes into view. */
export const TabTracker = ({ isFocused, pageAnalytics }: Props) => {
  useShown(isFocused, () => {
    Analytics.shared.trackViewWithRecomputedPropertiesCheck(pageAnalytics)
  })
  return null
}
