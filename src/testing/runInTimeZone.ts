import { execFileSync } from 'node:child_process'

/**
 * Runs a script and returns the JSON that it prints. Setting `TZ` has no effect inside Jest, so each
 * time zone needs a process of its own.
 */
export const runInTimeZone = (zone: string, script: string) =>
  JSON.parse(
    execFileSync(process.execPath, ['--require', 'tsx/cjs', '--eval', script], {
      encoding: 'utf8',
      env: { ...process.env, TZ: zone },
    }),
  )
