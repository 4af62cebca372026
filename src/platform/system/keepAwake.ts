import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'

let holds = 0

/** Keeps the screen on until the function that it returns is called. */
export const keepAwake = (): (() => void) => {
  holds += 1
  const name = `hold ${holds}`
  // A device that refuses lets the screen go dark as usual.
  const held = activateKeepAwakeAsync(name).catch(() => undefined)
  return () => {
    held.then(() => deactivateKeepAwake(name))
  }
}
