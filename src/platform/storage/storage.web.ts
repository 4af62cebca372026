import { parseJson } from '@/util/parseJson'
import { isForgettable } from './isForgettable'
import type { SyncStorage, TextStorage } from './storage'

/** Changes that the browser refused to store. Null means removed. */
const held = new Map<string, string | null>()

const change = (key: string, text: string | null) => {
  try {
    // Even reading `window.localStorage` throws if the storage is forbidden.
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

const read = (key: string) => (held.has(key) ? (held.get(key) ?? null) : readStored(key))

export const textStorage: TextStorage = {
  getItem: async (key) => read(key),
  setItem: async (key, text) => change(key, text),
  removeItem: async (key) => change(key, null),
}

// `localStorage` also holds tokens and the session, so the keys of `syncStorage` are listed here.
const SYNC_KEYS = 'qor.syncKeys'

const syncKeys = () => {
  const keys = parseJson(read(SYNC_KEYS))
  return new Set<string>(Array.isArray(keys) ? keys : [])
}

const keepSyncKeys = (keys: ReadonlySet<string>) => change(SYNC_KEYS, JSON.stringify([...keys]))

export const syncStorage: SyncStorage = {
  getItem: read,
  setItem(key, text) {
    change(key, text)
    const keys = syncKeys()
    if (!keys.has(key)) keepSyncKeys(keys.add(key))
  },
  removeItem: (key) => change(key, null),
  clear() {
    for (const key of [...syncKeys()].filter(isForgettable)) change(key, null)
  },
}

/** `localStorage` is synchronous, so there is nothing to load. */
export const loadStorage = async (): Promise<void> => undefined
