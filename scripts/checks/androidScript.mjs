// Builds the script of the Android app. If HERMES names the script engine of Android phones, the app
// also runs in it.
import { readFileSync } from 'node:fs'
import { join } from 'node:path'
import { OFFLINE, PROGRAMS, run } from '../programs.mjs'

const BUILD = '.tmp/android'

const { HERMES } = process.env
// Errors have line numbers in a plain script, but not in bytecode.
const form = HERMES ? ['--no-bytecode', '--no-minify'] : []
run([PROGRAMS.expo, 'export', '--platform', 'android', '--output-dir', BUILD, ...form], {
  env: OFFLINE,
})
if (HERMES) {
  const { fileMetadata } = JSON.parse(readFileSync(join(BUILD, 'metadata.json'), 'utf8'))
  // Node.js 20 has web sockets only with this flag.
  const options = ['--experimental-websocket', '--import', 'tsx', '--test-reporter=spec']
  run([...options, 'phone/app.test.ts'], {
    env: { SCRIPT: join(BUILD, fileMetadata.android.bundle) },
  })
} else {
  console.log('Note: the Android script wasn’t run. To run it, set HERMES=/path/to/hermes.')
}
