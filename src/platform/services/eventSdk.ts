/*
 * Queues named events in the `events` outbox, which sends or drops them depending on consent.
 */
import { type Note, outboxes } from './measurements'

/** The service that counts events. */
export const eventSdk = {
  logEvent: (event: string, details: Note): void => outboxes.events.tell({ event, details }),
  setCollection: (isOn: boolean): void => outboxes.events.setCollection(isOn),
}
