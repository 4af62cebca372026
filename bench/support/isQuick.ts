/**
 * `npm test` runs each benchmark with `--quick`: fewer rounds, and no time limits. That checks that
 * the benchmark still works, and a few limits that don't depend on the machine.
 */
export const isQuick = process.argv.includes('--quick')
