import { onConnectionChange } from './connectivity'

/** Calls `run` once, when a lost connection is back. Returns a function that stops waiting. */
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
