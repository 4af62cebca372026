import { onConnectionChange } from './connectivity'

/** Runs once when a lost network has returned. Returns a function that stops waiting. */
export const onceBackOnline = (run: () => void) => {
  let isLost = false
  const stop = onConnectionChange(({ isConnected }) => {
    if (isLost && isConnected) {
      stop()
      run()
    }
    isLost = !isConnected
  })
  return stop
}
