/**
 * Browsers end the wake lock when the page is hidden, so it is requested again when the page is
 * back. If the browser refuses, for example to save power, the screen turns off as usual.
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
