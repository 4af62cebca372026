/**
 * Calls `load` at once, and then repeatedly. `load` resolves with the pause in ms before the next
 * call, or with `null` to end. Returns a function that stops it.
 */
export const repeatedLoad = (load: () => Promise<number | null>) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  let isStopped = false

  const run = async () => {
    const pause = await load()
    if (pause !== null && !isStopped) timer = setTimeout(run, pause)
  }
  run()

  return () => {
    isStopped = true
    clearTimeout(timer)
  }
}
