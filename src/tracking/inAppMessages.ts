/*
 * Turns the display, click and dismissal of an in-app message into calls on `Analytics.shared`.
 * Display stores the message's id and the view tracked last, a click with a link marks the message
 * as engaged, and dismissal uses that state to choose what to report. The single exported instance
 * holds the state of one message at a time.
 */
import { Analytics } from '@/config/analytics/Analytics'
import type { InAppMessageHandlers } from '@/platform/services/inAppMessages'
import type { ViewTrackingData } from './trackingData'
import { trackingValues } from './trackingValues'

const { inAppPush } = trackingValues.action

const currentView = (): ViewTrackingData =>
  Analytics.shared.previousTrackingData ?? trackingValues.view.home

/**
 * Reports the push service's in-app messages: each counts as a page view. If the user closes one
 * without opening its link, the page below is reported again.
 */
class InAppMessageAnalyticsTracker implements InAppMessageHandlers {
  private messageId = ''
  private messageEngaged = false
  private openingPreviousTrackingData: ViewTrackingData | null = null

  readonly onDidDisplayInAppMessage = ({ messageId }: { readonly messageId: string }): void => {
    this.messageId = messageId
    // Read before the message is tracked, so that it holds the page below and not the message. It
    // is null if no page was tracked yet, and then dismissal reports no page again.
    this.openingPreviousTrackingData = Analytics.shared.previousTrackingData
    Analytics.shared.trackView({
      ...currentView(),
      pageDetail: `onesignal modal:${messageId}`,
      extraProperties: { pushID: messageId },
    })
  }

  readonly inAppPushOpened = ({ click_url }: { readonly click_url?: string }): void => {
    // A click without a link leaves the message unengaged, so its dismissal still counts as a
    // close.
    if (!click_url) return
    this.messageEngaged = true
    Analytics.shared.trackAction({
      ...inAppPush,
      linkName: 'Engage Modal CTA',
      extraProperties: {
        pushID: this.messageId,
        upsellType: 'one-signal-in-app-modal',
        upsellLocation: Analytics.shared.trackingName(currentView()),
      },
    })
  }

  readonly onDidDismissInAppMessage = ({ messageId }: { readonly messageId: string }): void => {
    // The click was already reported, so the state is only reset. If the flag stayed set, the next
    // message's close would go unreported.
    if (this.messageEngaged) {
      this.messageId = ''
      this.messageEngaged = false
      return
    }
    Analytics.shared.trackAction({
      ...inAppPush,
      linkName: 'Close Modal',
      extraProperties: { pushID: messageId },
    })
    const view = this.openingPreviousTrackingData
    this.openingPreviousTrackingData = null
    // Forced, so that `trackView` never skips it as a repeated view.
    if (view) Analytics.shared.trackView(view, true)
  }
}

export default new InAppMessageAnalyticsTracker()
