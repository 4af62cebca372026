/**
 * `npm test` runs each benchmark with `--quick`: fewer rounds, and no time limits. This only checks
 * that the benchmark still works and keeps some limits that don't depend on the machine.
 */
export const isQuick = process.argv.includes('--quick')
