/*
 * Tells the tracking services that a celebration was seen. The sponsor's pixel is requested only
 * with consent, the page view is tracked for every celebration, and a won week is also sent to the
 * attribution service and the log monitor. Nothing here is awaited, so the screen doesn't wait for
 * the reports.
 */
import { Analytics } from '@/config/analytics/Analytics'
import { isSDKEnabled } from '@/config/consent/isSDKEnabled'
import { applicationId } from '@/config/environment/constants'
import { LogMonitor } from '@/config/log/LogMonitor'
import { httpRequest } from '@/platform/network/http'
import { attribution } from '@/platform/services/attribution'
import { trackingValues } from '@/tracking/trackingValues'
import type { Celebration } from './celebration'
import { type CelebrationGroup, getGroupedCelebrationType } from './celebrationEvents'

const PAGE_DETAILS: Partial<Record<CelebrationGroup, string>> = {
  LEAGUE_CHAMPION: 'league champion',
  MADE_PLAYOFFS: 'playoff berth',
  WEEK_WIN: 'week win',
}

/** Reports a seen celebration to the analytics, and to the sponsor through a tracking pixel. */
export const reportCelebration = (celebration: Celebration) => {
  const { title, trackingPixelUrl } = celebration.animation
  const group = getGroupedCelebrationType(celebration)
  // The sponsor's pixel needs the same consent as the analytics.
  if (trackingPixelUrl && isSDKEnabled('adobe')) {
    // A failed pixel is ignored, so it can't disturb the celebration.
    httpRequest(trackingPixelUrl).catch(() => undefined)
  }
  // A group without a fixed name uses its title in lower case. A missing or empty title gives
  // "celebration".
  const pageDetail = PAGE_DETAILS[group] ?? (title?.toLowerCase() || 'celebration')
  Analytics.shared.trackView({ ...trackingValues.view.celebration, pageDetail })
  if (group !== 'WEEK_WIN') return
  attribution.sendEventWithPayload('Matchup win', {})
  LogMonitor.report({
    message: 'Matchup win',
    crashlyticsDomain: `${applicationId}.matchupwin`,
  })
}
