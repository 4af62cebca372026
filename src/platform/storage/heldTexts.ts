import type { TextStorage } from './storage'

/**
 * Wraps a store so that it never rejects. Texts that can't be written are kept in memory; texts
 * that can't be read count as missing.
 */
export const holdingWhatFails = (store: TextStorage): TextStorage => {
  const held = new Map<string, string | null>()
  const change = async (key: string, text: string | null) => {
    try {
      await (text === null ? store.removeItem(key) : store.setItem(key, text))
      held.delete(key)
    } catch {
      held.set(key, text)
    }
  }
  return {
    getItem: async (key) =>
      held.has(key) ? (held.get(key) ?? null) : store.getItem(key).catch(() => null),
    setItem: change,
    removeItem: (key) => change(key, null),
  }
}
