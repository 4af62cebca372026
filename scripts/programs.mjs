// Starts scripts and the packages' programs in Node.js itself, because shells differ between systems.
import { spawnSync } from 'node:child_process'

export const PROGRAMS = {
  biome: 'node_modules/@biomejs/biome/bin/biome',
  depcruise: 'node_modules/dependency-cruiser/bin/dependency-cruise.mjs',
  expo: 'node_modules/expo/bin/cli',
  jest: 'node_modules/jest/bin/jest.js',
  knip: 'node_modules/knip/bin/knip.js',
  /** TypeScript 7 is several times faster. Dependency Cruiser still needs version 6. */
  tsc: 'node_modules/typescript-native/bin/tsc',
  tsx: 'node_modules/tsx/dist/cli.mjs',
}

/** Variables for Expo's program, which then needs no network and asks no questions. */
export const OFFLINE = { CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' }

/**
 * Runs `node` with these arguments, the first of which is usually a script or one of `PROGRAMS`. If
 * it fails, this script ends, too.
 */
export const run = (args, { env, ...options } = {}) => {
  const { error, signal, status } = spawnSync(process.execPath, args, {
    env: { ...process.env, ...env },
    stdio: 'inherit',
    ...options,
  })
  if (error) throw error
  if (signal) console.error(`${signal} has ended ${args.join(' ')}`)
  if (status !== 0) process.exit(status ?? 1)
}
