import { type Note, outboxes } from './measurements'

interface Identity {
  readonly adobeVisitorId: string
  readonly androidGuid: string
  readonly cloudVisitorId: string
  readonly iosGuid: string
}

let isConfigured = false

/** Tells the service that finds out which campaign brought a user. */
export const attribution = {
  configure({ adobeVisitorId, androidGuid, cloudVisitorId, iosGuid }: Identity): void {
    const links = { adobevisitorid: adobeVisitorId, marketingcloudvisitorid: cloudVisitorId }
    outboxes.attribution.tell({ event: 'start', androidGuid, iosGuid, links })
    isConfigured = true
  },

  isEnabled: (): boolean => isConfigured,

  /** Dropped until the service has been configured. */
  sendEventWithPayload(event: string, payload: string | Note): void {
    if (isConfigured) outboxes.attribution.tell({ event, payload })
  },

  /** Links of ours lead where they say. */
  processDeeplink: async (url: string) => ({ destination: url }),
}
