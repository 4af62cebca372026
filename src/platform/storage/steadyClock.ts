let furthest = -Infinity

/**
 * The time in ms since 1970. While the app runs, it never goes back, even if the user sets the
 * device's clock back. It combines two clocks, since `performance.now` stops while the device
 * sleeps.
 */
export const steadyNow = (): number => {
  const running = performance.now()
  furthest = Math.max(furthest, Date.now() - running)
  return furthest + running
}
