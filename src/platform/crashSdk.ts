import { recentNotes } from './recentNotes'

type Texts = Readonly<Record<string, string>>

const notes = recentNotes<Texts>()
const attributes = new Map<string, string>()

/** What led to a failure, kept on the device until the app ends. */
export const crashSdk = {
  log: (text: string): void => notes.add({ line: text }),

  setAttribute(key: string, text: string): void {
    attributes.set(key, text)
  },

  recordError: (error: Error, name: string): void =>
    notes.add({ ...Object.fromEntries(attributes), error: error.message, name }),

  logEvent: (name: string, details: Texts): void => notes.add({ ...details, event: name }),

  recent: () => notes.all(),
}
