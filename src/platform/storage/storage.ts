/*
 * Offers two stores over `AsyncStorage`. `syncStorage` answers from the `items` map, and each
 * change writes the whole map as one JSON text through `textStorage`. Texts of an earlier run are
 * found only after `loadStorage` has finished.
 */
import AsyncStorage from '@react-native-async-storage/async-storage'
import { holdingWhatFails } from './heldTexts'
import { isForgettable } from './isForgettable'

export interface TextStorage {
  getItem(key: string): Promise<string | null>
  setItem(key: string, text: string): Promise<void>
  removeItem(key: string): Promise<void>
}

export interface SyncStorage {
  getItem(key: string): string | null
  setItem(key: string, text: string): void
  removeItem(key: string): void
  /** Deletes all texts in this storage, except those of outside services. */
  clear(): void
}

export const textStorage = holdingWhatFails({
  getItem: (key) => AsyncStorage.getItem(key),
  setItem: (key, text) => AsyncStorage.setItem(key, text),
  removeItem: (key) => AsyncStorage.removeItem(key),
})

const SYNC_ITEMS_KEY = 'qor.syncItems'

const items = new Map<string, string>()

const keepItems = () => {
  // Can go without `await` or `catch`, because `holdingWhatFails` never rejects. The map is stored
  // as pairs, such as `[["guid","abc"]]`.
  textStorage.setItem(SYNC_ITEMS_KEY, JSON.stringify([...items]))
}

/** For texts that are needed synchronously. `loadStorage` reads them at launch. */
export const syncStorage: SyncStorage = {
  getItem: (key) => items.get(key) ?? null,
  setItem(key, text) {
    items.set(key, text)
    keepItems()
  },
  removeItem(key) {
    items.delete(key)
    keepItems()
  },
  clear() {
    for (const key of [...items.keys()].filter(isForgettable)) items.delete(key)
    keepItems()
  },
}

export const loadStorage = async (): Promise<void> => {
  const stored: [string, string][] = JSON.parse((await textStorage.getItem(SYNC_ITEMS_KEY)) ?? '[]')
  // A text that was set before loading ended is newer than the stored one, so it wins.
  for (const [key, text] of stored) if (!items.has(key)) items.set(key, text)
}
