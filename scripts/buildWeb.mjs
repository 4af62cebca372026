// Builds the app for the browser, in a temporary folder. The last build stays usable until the new
// one is complete.
import { renameSync, rmSync } from 'node:fs'
import { OFFLINE, PROGRAMS, run } from './programs.mjs'

const BUILT = 'dist/web'
const made = `${BUILT}-${process.pid}`
const remove = (folder) => rmSync(folder, { force: true, recursive: true })

process.once('exit', () => remove(made))
// Without this, Ctrl-C would end the script before it has removed the temporary folder.
process.once('SIGINT', () => undefined)
run([PROGRAMS.expo, 'export', '--platform', 'web', '--output-dir', made], { env: OFFLINE })
run(['scripts/web/pack.mjs', made])
remove(BUILT)
renameSync(made, BUILT)
