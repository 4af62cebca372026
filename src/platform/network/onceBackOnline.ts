import { onConnectionChange } from './connectivity'

/** Runs when a lost network has come back. Answers with what ends the wait. */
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
