import { deleteItemAsync, getItemAsync, setItemAsync } from 'expo-secure-store'
import { holdingWhatFails } from './heldTexts'

/** Encrypted with a key that never leaves the device's key store; texts may have any length. */
export const secureStorage = holdingWhatFails({
  getItem: (key) => getItemAsync(key),
  setItem: (key, text) => setItemAsync(key, text),
  removeItem: (key) => deleteItemAsync(key),
})
