/**
 * Loads at once, and again after the milliseconds that the load answers with, or no more after
 * null; returns how to stop.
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
