const SHORT_PAUSE = 200

/** In ms. Some content waits for an idle moment, and a busy device may have none for a minute. */
const timeout = 3000

/** Resolves when the device is idle, or after three seconds. */
export const whenIdle = (): Promise<void> =>
  new Promise((resolve) => {
    // Some browsers lack `requestIdleCallback`.
    if (typeof requestIdleCallback === 'function') requestIdleCallback(() => resolve(), { timeout })
    else setTimeout(resolve, SHORT_PAUSE)
  })

/** Resolves when the current changes are visible on the screen. */
export const whenDrawn = (): Promise<void> =>
  new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)))
