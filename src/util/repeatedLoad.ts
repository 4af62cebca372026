/**
 * A load that comes again after the milliseconds that it answers with, or no more after null.
 * Starting it anew takes the place of the one that waits.
 */
export const repeatedLoad = (load: () => Promise<number | null>) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  let isStopped = false

  const run = async () => {
    clearTimeout(timer)
    const pause = await load()
    if (pause === null || isStopped) return
    clearTimeout(timer)
    timer = setTimeout(run, pause)
  }

  return {
    /** Also once more after a stop: a hidden view comes back as the same one. */
    start() {
      isStopped = false
      return run()
    },
    stop() {
      isStopped = true
      clearTimeout(timer)
    },
  }
}
