import { outboxes } from './measurements'

const attributes = new Map<string, string>()

/** The crash service: receives errors and log lines. */
export const crashSdk = {
  log: (text: string): void => outboxes.crashes.tell({ line: text }),

  /** Sent with every later error. */
  setAttribute(key: string, text: string): void {
    attributes.set(key, text)
  },

  recordError: (error: Error, name: string): void =>
    outboxes.crashes.tell({ ...Object.fromEntries(attributes), error: error.message, name }),

  setCollection: (isOn: boolean): void => outboxes.crashes.setCollection(isOn),

  /** Errors and log lines that haven't been sent yet. */
  recent: () => outboxes.crashes.waiting(),
}
