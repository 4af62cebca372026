/** `npm test` only looks whether a benchmark still runs: it measures little then, and judges no time. */
export const isQuick = process.argv.includes('--quick')
