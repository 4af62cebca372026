import type { SyncStorage, TextStorage } from './storage'

/** What the browser doesn't take holds until the page closes; null is for what it doesn't give up. */
const held = new Map<string, string | null>()

const change = (key: string, text: string | null) => {
  try {
    // A forbidden store fails when it is merely named, a full one when it is written.
    if (text === null) window.localStorage.removeItem(key)
    else window.localStorage.setItem(key, text)
    held.delete(key)
  } catch {
    held.set(key, text)
  }
}

const readStored = (key: string) => {
  try {
    return window.localStorage.getItem(key)
  } catch {
    return null
  }
}

export const syncStorage: SyncStorage = {
  getItem: (key) => (held.has(key) ? (held.get(key) ?? null) : readStored(key)),
  setItem: change,
  removeItem: (key) => change(key, null),
}

export const textStorage: TextStorage = {
  getItem: async (key) => syncStorage.getItem(key),
  setItem: async (key, text) => syncStorage.setItem(key, text),
  removeItem: async (key) => syncStorage.removeItem(key),
}

/** The browser's store answers at once: there is nothing to read ahead. */
export const loadStorage = async (): Promise<void> => undefined
