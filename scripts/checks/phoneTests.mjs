// Runs the latest Android build of the app in the script engine of Android phones.
import { spawnSync } from 'node:child_process'
import { readFileSync } from 'node:fs'
import { join } from 'node:path'

const BUILD = '.tmp/android'

if (!process.env.HERMES) {
  console.log('Note: the Android script wasn’t run. To run it, set HERMES=/path/to/hermes.')
  process.exit()
}
const { fileMetadata } = JSON.parse(readFileSync(join(BUILD, 'metadata.json'), 'utf8'))
// Node.js 20 has web sockets only with this flag.
const { status } = spawnSync(
  process.execPath,
  ['--experimental-websocket', '--import', 'tsx', '--test-reporter=spec', 'phone/app.test.ts'],
  { env: { ...process.env, SCRIPT: join(BUILD, fileMetadata.android.bundle) }, stdio: 'inherit' },
)
process.exit(status ?? 1)
