// Builds the app for the browser, in a temporary folder. The last build stays usable until the new
// one is complete.
import { renameSync, rmSync } from 'node:fs'
import { run } from './setUp.mjs'

const BUILT = 'dist/web'
const made = `${BUILT}-${process.pid}`
const remove = (folder) => rmSync(folder, { force: true, recursive: true })

const { WORKERS } = process.env
const workers = WORKERS ? ['--max-workers', WORKERS] : []

process.once('exit', () => remove(made))
// Without this, Ctrl-C would end the script before it has removed the temporary folder.
process.once('SIGINT', () => undefined)
run('npx', ['expo', 'export', ...workers, '--platform', 'web', '--output-dir', made], {
  env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' },
})
run('node', ['scripts/web/pack.mjs', made])
remove(BUILT)
renameSync(made, BUILT)
