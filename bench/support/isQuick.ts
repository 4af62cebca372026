/**
 * `npm test` looks whether each benchmark still runs to its end. It then takes every step that it
 * always takes, with fewer rounds, and judges no time.
 */
export const isQuick = process.argv.includes('--quick')
