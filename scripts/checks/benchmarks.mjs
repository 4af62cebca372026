// Runs each benchmark to its end in a few rounds, so that none rots. How fast things are only its own
// full run tells.
import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import { run } from '../setUp.mjs'
import { findBrowser } from './browser.mjs'

const env = {
  ...process.env,
  CHROMIUM: findBrowser(),
  WEB_ROOT: 'dist/web',
  GALLERY: 'dist/gallery',
}
// Even on a busy machine none needs as long. `npx` would end alone then, and leave it running.
const PATIENCE = 300_000

for (const file of readdirSync('bench').filter((name) => name.endsWith('.ts'))) {
  const args = ['--import', 'tsx', join('bench', file), '--quick']
  run(process.execPath, args, { env, timeout: PATIENCE })
}
