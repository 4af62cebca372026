const SHORT_PAUSE = 200

/** A busy device may have no moment to spare for a minute, and some content waits for one. */
const timeout = 3000

/** Resolves when the device has a moment to spare. */
export const whenIdle = (): Promise<void> =>
  new Promise((resolve) => {
    // Not every browser tells.
    if (typeof requestIdleCallback === 'function') requestIdleCallback(() => resolve(), { timeout })
    else setTimeout(resolve, SHORT_PAUSE)
  })

/** Resolves when what has just been drawn is on the screen. */
export const whenDrawn = (): Promise<void> =>
  new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)))
