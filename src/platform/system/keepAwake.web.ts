/**
 * A browser lets go whenever the page is hidden, and is asked again when it is back. One that
 * refuses, such as to save power, lets the screen go dark as usual.
 */
export const keepAwake = (): (() => void) => {
  const end = new AbortController()
  const hold = async () => {
    if (document.hidden || !('wakeLock' in navigator)) return
    const lock = await navigator.wakeLock.request('screen').catch(() => undefined)
    if (end.signal.aborted) lock?.release()
    else end.signal.addEventListener('abort', () => lock?.release())
  }
  document.addEventListener('visibilitychange', hold, { signal: end.signal })
  hold()
  return () => end.abort()
}
