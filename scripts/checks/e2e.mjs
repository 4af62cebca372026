// Drives a browser build in a real browser, each test file against a league of its own.
import { run } from '../setUp.mjs'
import { findBrowser } from './browser.mjs'

const [folder] = process.argv.slice(2)

run(
  'sh',
  ['-c', `node --import tsx --test --test-concurrency=3 --test-timeout=180000 ${folder}/*.test.ts`],
  {
    env: { ...process.env, CHROMIUM: findBrowser() },
  },
)
