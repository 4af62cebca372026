/** Sooner, it would cost a finger that scrolls some of its smoothness. */
const timeout = 3000

/**
 * Lists wait for an idle browser before they show further rows, and under a finger that never rests
 * a browser never is. Whoever names no limit of his own gets this one. The toolkit keeps the function
 * that it finds when it's first read, so this has to come before it. On a phone lists wait for no such
 * moment, and its start is left alone.
 */
if (typeof document === 'object' && typeof window.requestIdleCallback === 'function') {
  const request = window.requestIdleCallback.bind(window)
  window.requestIdleCallback = (callback, options) => request(callback, { timeout, ...options })
}
