import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store'
import { holdingWhatFails } from './heldTexts'

/** Encrypted with a key from the device's key store. */
export const secureStorage = holdingWhatFails({
  getItem: (key) => getItemAsync(key),
  setItem: (key, text) => setItemAsync(key, text),
  removeItem: (key) => deleteItemAsync(key),
})
