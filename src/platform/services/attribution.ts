import { type Note, outboxes } from './measurements'

interface Identity {
  readonly adobeVisitorId: string
  readonly androidGuid: string
  readonly cloudVisitorId: string
  readonly iosGuid: string
}

let isConfigured = false

/** The service that finds out which campaign a user came from. */
export const attribution = {
  configure({ adobeVisitorId, androidGuid, cloudVisitorId, iosGuid }: Identity): void {
    const links = { adobevisitorid: adobeVisitorId, marketingcloudvisitorid: cloudVisitorId }
    outboxes.attribution.tell({ event: 'start', androidGuid, iosGuid, links })
    isConfigured = true
  },

  isEnabled: (): boolean => isConfigured,

  /** Does nothing before `configure`. */
  sendEventWithPayload(event: string, payload: string | Note): void {
    if (isConfigured) outboxes.attribution.tell({ event, payload })
  },

  /** Returns the link unchanged: its path already says which screen it opens. */
  processDeeplink: async (url: string) => ({ destination: url }),
}
