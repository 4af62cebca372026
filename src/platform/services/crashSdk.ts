import { outboxes } from './measurements'

const attributes = new Map<string, string>()

/** Tells the crash service of failures, and of what led to them. */
export const crashSdk = {
  log: (text: string): void => outboxes.crashes.tell({ line: text }),

  /** Goes along with every error from now on. */
  setAttribute(key: string, text: string): void {
    attributes.set(key, text)
  },

  recordError: (error: Error, name: string): void =>
    outboxes.crashes.tell({ ...Object.fromEntries(attributes), error: error.message, name }),

  setCollection: (isOn: boolean): void => outboxes.crashes.setCollection(isOn),

  /** What hasn't left the app yet. */
  recent: () => outboxes.crashes.waiting(),
}
