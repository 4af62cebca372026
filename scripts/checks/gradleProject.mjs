// Generates the Android project in a temporary copy of this one, and checks the settings that the
// app needs.
import { cpSync, readFileSync, rmSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { OFFLINE, PROGRAMS, run } from '../programs.mjs'

/**
 * Paths from the project's root, which is also where they land in the copy. Prebuild runs inside
 * that copy, so a file of this project that the app's configuration comes to read must be listed
 * here too.
 */
const COPIED = [
  'app.config.ts',
  'package.json',
  'index.ts',
  'tsconfig.json',
  'assets',
  'scripts/prebuild',
  'src',
]
/**
 * Prebuild gets this address through its environment, and the entry for build.gradle is made from
 * it. The manifest's entry for website links repeats its scheme and host by hand, so change them
 * together.
 */
const LEAGUE = 'http://league.test:4100'
/**
 * File in the generated `android` folder → what the app needs → the text that proves it. The text
 * must occur exactly so, including spaces and the order of attributes. The middle part is what the
 * error prints.
 */
const EXPECTED = {
  'app/src/main/AndroidManifest.xml': {
    'no backup of the sign-in data': 'android:allowBackup="false"',
    'the back button on Android 13 to 15': 'android:enableOnBackInvokedCallback="false"',
    'no fixed orientation': 'android:screenOrientation="unspecified"',
    'links into the app': 'android:scheme="qorff"',
    'links of its league’s website':
      'android:scheme="http" android:host="league.test" android:pathPattern="/leagues/.*"',
    'mail and phone links in web pages': '<data android:scheme="mailto"/>',
    'connections to a league without https': 'android:usesCleartextTraffic="true"',
    'tablets without a camera': 'android:name="android.hardware.camera" android:required="false"',
  },
  'app/src/main/assets/fonts/TitilliumWeb-SemiBold.ttf': {
    // Every font file contains this word.
    'fonts, in files with their families’ names': 'glyf',
  },
  'app/src/main/java/app/qor/razedod/MainActivity.kt': {
    'links that open only once': 'intent.data = null',
    'links that arrive while the app starts': 'setIntent(intent)',
  },
  'app/src/main/java/app/qor/razedod/MainApplication.kt': {
    'an orientation sensor that is off in the background': 'OrientationActivityLifecycle',
  },
  'app/build.gradle': {
    'releases signed with the user’s own key': 'signingConfig = signingConfigs.release',
  },
  'build.gradle': {
    'the address of its league': `environment("EXPO_PUBLIC_LEAGUE_ORIGIN", "${LEAGUE}")`,
  },
}

// Inside this project, so that the copy finds its packages.
const folder = '.tmp/gradle'
const remove = () => rmSync(folder, { recursive: true, force: true })

// A run that was interrupted has left its copy.
remove()
// Set before the copying starts, so that the copy also goes when prebuild or the check below
// fails.
process.once('exit', remove)
for (const name of COPIED) cpSync(name, join(folder, name), { recursive: true })
// The path of Expo is made absolute here, because `cwd` moves the command into the copy.
run([resolve(PROGRAMS.expo), 'prebuild', '--platform', 'android', '--no-install'], {
  cwd: folder,
  env: { ...OFFLINE, EXPO_PUBLIC_LEAGUE_ORIGIN: LEAGUE },
  stdio: ['ignore', 'ignore', 'inherit'],
})
/**
 * Gathers what all files lack before failing, so one run names everything. A manifest without
 * `android:allowBackup="false"` adds "no backup of the sign-in data". A file that wasn't generated
 * at all ends the script here, when it is read.
 */
const missing = Object.entries(EXPECTED).flatMap(([file, texts]) => {
  const contents = readFileSync(join(folder, 'android', file), 'utf8')
  return Object.keys(texts).filter((what) => !contents.includes(texts[what]))
})
if (missing.length) throw new Error(`The Android project lacks: ${missing.join(', ')}`)
console.log('The Android project is generated as the app needs it.')
