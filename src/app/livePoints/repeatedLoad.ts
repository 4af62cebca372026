/**
 * A load that comes again after the milliseconds that it answers with, or no more after null.
 * Starting it anew takes the place of the one that waits.
 */
export const repeatedLoad = (load: () => Promise<number | null>) => {
  let timer: ReturnType<typeof setTimeout> | undefined
  let isStopped = false

  const start = async () => {
    clearTimeout(timer)
    const pause = await load()
    if (pause === null || isStopped) return
    clearTimeout(timer)
    timer = setTimeout(start, pause)
  }

  return {
    start,
    stop() {
      isStopped = true
      clearTimeout(timer)
    },
  }
}
