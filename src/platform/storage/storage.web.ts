import type { SyncStorage, TextStorage } from './storage'

export const syncStorage: SyncStorage = {
  getItem: (key) => window.localStorage.getItem(key),
  setItem: (key, text) => window.localStorage.setItem(key, text),
  removeItem: (key) => window.localStorage.removeItem(key),
}

export const textStorage: TextStorage = {
  getItem: async (key) => syncStorage.getItem(key),
  setItem: async (key, text) => syncStorage.setItem(key, text),
  removeItem: async (key) => syncStorage.removeItem(key),
}

/** The browser's store answers at once: there is nothing to read ahead. */
export const loadStorage = async (): Promise<void> => undefined
