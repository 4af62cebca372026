/*
 * Notes what is tracked so that recent() can give it back, and answers lookups with fixed values.
 * The lookups are async all the same, so callers must await them.
 */
import { recentNotes } from './recentNotes'

type Details = Readonly<Record<string, unknown>>

const notes = recentNotes<{ readonly name: string; readonly details: Details }>()

/** Without an analytics service visitors have no id, and addresses carry none. */
export const analyticsSdk = {
  start: async (): Promise<void> => undefined,
  // States and actions share one list, and a note doesn't say which of the two it was.
  trackState: (name: string, details: Details): void => notes.add({ name, details }),
  trackAction: (name: string, details: Details): void => notes.add({ name, details }),
  getExperienceCloudId: async (): Promise<string> => '',
  getTrackingIdentifier: async (): Promise<string> => '',
  getAdvertisingIdentifier: async (): Promise<string> => '',
  getUrlVariables: async (): Promise<string> => '',
  appendVisitorInfoForURL: async (url: string): Promise<string> => url,
  recent: () => notes.all(),
}
