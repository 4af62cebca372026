// Runs each benchmark for a moment, so that none rots. How fast things are only its own full run tells.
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
for (const file of readdirSync('bench').filter((name) => name.endsWith('.ts'))) {
  run('npx', ['tsx', join('bench', file), '--quick'], { env })
}
