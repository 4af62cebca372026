let furthest = -Infinity

/**
 * The time in milliseconds since 1970 that goes on where the user sets the device's clock back. The
 * time that the app has run wouldn't do by itself: it stands still while the device sleeps.
 */
export const steadyNow = (): number => {
  const running = performance.now()
  furthest = Math.max(furthest, Date.now() - running)
  return furthest + running
}
