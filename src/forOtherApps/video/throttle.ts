/** Runs a call at once, and drops the others of the next `wait` ms. */
export const throttle = <Arguments extends unknown[]>(
  wait: number,
  run: (...values: Arguments) => void,
) => {
  let isBlocked = false
  return (...values: Arguments) => {
    if (isBlocked) return
    isBlocked = true
    setTimeout(() => {
      isBlocked = false
    }, wait)
    run(...values)
  }
}
