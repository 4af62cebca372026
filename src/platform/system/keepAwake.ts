import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'

let holds = 0

/** Keeps the screen on until the function that it returns is called. */
export const keepAwake = (): (() => void) => {
  holds += 1
  const name = `hold ${holds}`
  const held = activateKeepAwakeAsync(name)
  return () => {
    held.then(() => deactivateKeepAwake(name))
  }
}
