import { outboxes } from './measurements'

/** Lets a developer watch at the analytics service what this device reports. */
export const AEPAssurance = {
  startSession: (url: string): void => outboxes.analytics.tell({ event: 'assurance', url }),
}
