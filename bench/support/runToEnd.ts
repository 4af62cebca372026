/**
 * Runs a benchmark, and fails when it can't come to its end. One that waits for what never comes has
 * nothing left to do at some point, and Node.js then takes it for done.
 */
export const runToEnd = async (run: () => Promise<void>) => {
  let isOver = false
  process.once('exit', () => {
    if (isOver) return
    console.error('The benchmark has stopped before its end')
    process.exitCode = 1
  })
  try {
    await run()
    isOver = true
    process.exit()
  } catch (error) {
    console.error(error)
    process.exit(1)
  }
}
