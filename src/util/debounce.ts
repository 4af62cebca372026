import { steadyNow } from '@/platform/storage/steadyClock'

/** Runs the first call of a burst and drops the others, until `wait` ms pass without a call. */
export const debounceLeading = <Arguments extends unknown[]>(
  run: (...values: Arguments) => void,
  wait: number,
) => {
  let lastCall = 0
  return (...values: Arguments) => {
    const now = steadyNow()
    const isFirst = now - lastCall >= wait
    lastCall = now
    if (isFirst) run(...values)
  }
}

/** Runs the first call of a burst at once, and the last one after `wait` ms without a call. */
export const debounceEdges = <Arguments extends unknown[]>(
  run: (...values: Arguments) => void,
  wait: number,
) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  return (...values: Arguments) => {
    const isFirst = timer === undefined
    clearTimeout(timer)
    timer = setTimeout(() => {
      timer = undefined
      if (!isFirst) run(...values)
    }, wait)
    if (isFirst) run(...values)
  }
}
