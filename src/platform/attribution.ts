/*
 * Notes the configuration and events for recent() to give back, and passes a link through
 * unchanged as its destination.
 */
import { recentNotes } from './recentNotes'

type Payload = Readonly<Record<string, unknown>>

const notes = recentNotes<{ readonly name: string; readonly payload: Payload }>()

/** Without an attribution service a link leads where it says. */
export const attribution = {
  // Listed among the events, under the name 'configure'.
  configure: (identity: Payload): void => notes.add({ name: 'configure', payload: identity }),
  processDeeplink: async (url: string) => ({ destination: url }),
  sendEventWithPayload: (name: string, payload: Payload): void => notes.add({ name, payload }),
  recent: () => notes.all(),
}
