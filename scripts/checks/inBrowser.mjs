// Runs a browser test or a benchmark with the builds of the other checks:
// `node scripts/checks/inBrowser.mjs e2e/support/runFiles.ts e2e/feed.test.ts`.
import { run } from '../programs.mjs'

const env = { WEB_ROOT: 'dist/web', GALLERY: 'dist/gallery', ANDROID: '.tmp/android' }
// In ms. No file takes this long, even on a busy machine.
const LONGEST = 40 * 60_000
const files = process.argv.slice(2)

const args = [...process.execArgv, '--import', 'tsx', '--test-reporter=spec', ...files]
run(args, { env, timeout: LONGEST * files.length })
