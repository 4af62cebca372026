// Builds the app for the browser. For as long as that takes its page has no code and stays blank, so
// it is done aside: whoever has the last build open keeps it until the new one is whole.
import { renameSync, rmSync } from 'node:fs'
import { run } from './setUp.mjs'

const BUILT = 'dist/web'
const made = `${BUILT}-${process.pid}`
const remove = (folder) => rmSync(folder, { force: true, recursive: true })

const { WORKERS } = process.env
const workers = WORKERS ? ['--max-workers', WORKERS] : []

process.once('exit', () => remove(made))
// Ctrl-C ends the export too; with that this script goes on to its exit.
process.once('SIGINT', () => undefined)
run('npx', ['expo', 'export', ...workers, '--platform', 'web', '--output-dir', made], {
  env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' },
})
run('node', ['scripts/web/pack.mjs', made])
remove(BUILT)
renameSync(made, BUILT)
