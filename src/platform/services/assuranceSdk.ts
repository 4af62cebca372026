import { outboxes } from './measurements'

/** Lets a developer see this device's reports in the analytics service. */
export const AEPAssurance = {
  startSession: (url: string): void => outboxes.analytics.tell({ event: 'assurance', url }),
}
