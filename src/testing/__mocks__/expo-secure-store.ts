/**
 * Keeps texts in one map in memory and reads a missing key as null.
 */
const texts = new Map<string, string>()

export const getItemAsync = async (key: string) => texts.get(key) ?? null
export const setItemAsync = async (key: string, text: string) => {
  texts.set(key, text)
}
export const deleteItemAsync = async (key: string) => {
  texts.delete(key)
}
