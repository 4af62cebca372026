/*
 * Turns a tapped notification into an analytics event, then into a deep link if its data has a
 * `url`. A notification without one is still reported.
 */
import { Analytics } from '@/config/analytics/Analytics'
import type { OpenedNotification } from '@/platform/services/pushSdk'
import { deepLinkFromPushNotification } from './deepLinks/openDeepLink'
import { vuzazadDeepLinks } from './deepLinks/vuzazadDeepLinks'

/** Reports a notification that the user has tapped, and opens its link. */
export const pushOpened = ({ notification }: OpenedNotification): void => {
  const { additionalData, body, category, notificationId, title } = notification
  // Without additional data, the empty object lets the category fall through to 'no category' and
  // leaves no link to open.
  const data = additionalData ?? {}
  Analytics.shared.trackAction({
    linkModule: String(category || data.category || data.Category || data.type || 'no category'),
    linkName: `${title}|${body}`,
    linkType: 'push',
    extraProperties: { pushID: notificationId },
  })
  if (data.url) deepLinkFromPushNotification({ deepLinks: vuzazadDeepLinks, url: String(data.url) })
}
