/*
 * Reports presses on the fan league filters to the analytics.
 */
import { Analytics } from '@/config/analytics/Analytics'

export const trackFilter = (linkName: string, linkType: 'No' | 'Toggle' | 'Yes') =>
  Analytics.shared.trackAction({ linkModule: 'Fan Leagues Filter', linkName, linkType })
