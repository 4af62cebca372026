const SHORT_PAUSE = 200

/** Resolves when the device has a moment to spare. */
export const whenIdle = (): Promise<void> =>
  new Promise((resolve) => {
    // Not every browser tells.
    if (typeof requestIdleCallback === 'function') requestIdleCallback(() => resolve())
    else setTimeout(resolve, SHORT_PAUSE)
  })

/** Resolves when what has just been drawn is on the screen. */
export const whenDrawn = (): Promise<void> =>
  new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)))
