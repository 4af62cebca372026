// The Android project is generated, never committed: this makes it in a folder of its own and
// looks for what the app relies on.
import { execFileSync } from 'node:child_process'
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join, resolve } from 'node:path'

const COPIED = ['app.config.ts', 'package.json', 'index.ts', 'tsconfig.json', 'assets']
const EXPECTED = [
  { what: 'no backup of the sign-in data', text: 'android:allowBackup="false"' },
  { what: 'predictive back', text: 'android:enableOnBackInvokedCallback="true"' },
  { what: 'no fixed orientation', text: 'android:screenOrientation="unspecified"' },
  { what: 'links into the app', text: 'android:scheme="qorff"' },
]

const folder = mkdtempSync(join(tmpdir(), 'razedod-android-'))
try {
  for (const name of COPIED) cpSync(name, join(folder, name), { recursive: true })
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'))
  execFileSync('npx', ['expo', 'prebuild', '--platform', 'android', '--no-install'], {
    cwd: folder,
    env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' },
    stdio: ['ignore', 'ignore', 'inherit'],
  })
  const manifest = readFileSync(join(folder, 'android/app/src/main/AndroidManifest.xml'), 'utf8')
  const missing = EXPECTED.filter(({ text }) => !manifest.includes(text))
  if (missing.length) {
    throw new Error(`The Android project lacks: ${missing.map(({ what }) => what).join(', ')}`)
  }
  console.log('The Android project is generated as the app needs it.')
} finally {
  rmSync(folder, { recursive: true, force: true })
}
