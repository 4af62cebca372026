import type { TextStorage } from './storage'

/**
 * A store that never fails: what the device doesn't take holds until the app ends, and what it
 * can't read counts as absent.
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
