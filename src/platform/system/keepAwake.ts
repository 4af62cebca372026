import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'

let holds = 0

/** Keeps the screen on until the returned function is called. */
export const keepAwake = (): (() => void) => {
  holds += 1
  const name = `hold ${holds}`
  // If the device refuses, the screen turns off as usual.
  const held = activateKeepAwakeAsync(name).catch(() => undefined)
  return () => {
    held.then(() => deactivateKeepAwake(name))
  }
}
