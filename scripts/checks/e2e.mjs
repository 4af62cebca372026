// Drives the browser build in a real browser, each test file against a league of its own.
import { run } from '../setUp.mjs'
import { findBrowser } from './browser.mjs'

run(
  'sh',
  ['-c', 'node --import tsx --test --test-concurrency=3 --test-timeout=180000 e2e/*.test.ts'],
  {
    env: { ...process.env, CHROMIUM: findBrowser() },
  },
)
