/** In ms. A shorter limit would make scrolling less smooth. */
const timeout = 3000

/**
 * Lists add rows when the browser is idle, which it never is during continuous scrolling. So this
 * gives `requestIdleCallback` a time limit. It has to run before React Native for the web loads,
 * which keeps a reference to the function. The Android app doesn't need it.
 */
if (typeof document === 'object' && typeof window.requestIdleCallback === 'function') {
  const request = window.requestIdleCallback.bind(window)
  window.requestIdleCallback = (callback, options) => request(callback, { timeout, ...options })
}
