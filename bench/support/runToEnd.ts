/**
 * Runs a benchmark, and fails if it doesn't reach its end. If a benchmark waits for something that
 * never happens, Node.js exits without an error.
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
