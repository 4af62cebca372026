/**
 * `npm test` runs each benchmark with this flag: all steps, but fewer rounds and no time limits. It only
 * checks that the benchmark still works.
 */
export const isQuick = process.argv.includes('--quick')
