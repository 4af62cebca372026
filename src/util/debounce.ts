/** Lets the first call of a burst through at once and drops the rest until `wait` ms pass without a call. */
export const debounceLeading = <Arguments extends unknown[]>(
  run: (...values: Arguments) => void,
  wait: number,
) => {
  let lastCall = Number.NEGATIVE_INFINITY
  return (...values: Arguments) => {
    const now = Date.now()
    const isFirst = now - lastCall >= wait
    lastCall = now
    if (isFirst) run(...values)
  }
}
