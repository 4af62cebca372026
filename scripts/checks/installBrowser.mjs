// Finds the browser of the browser tests, or installs it where the system lets us.
import { spawnSync } from 'node:child_process'
import { chromium } from 'playwright-core'
import { browserToLaunch, canInstall, findBrowser, SHELL } from './browser.mjs'

// Another checkout on this machine may be installing the browser, so this waits for it.
const INSTALL = `flock /tmp/install-chromium.lock sh -c '
  install="apt-get install -y -qq -o DPkg::Lock::Timeout=600"
  command -v ${SHELL} || command -v chromium || (apt-get update -qq && ($install ${SHELL} || $install chromium))'`

if (!findBrowser() && canInstall()) {
  console.log('Installing Chromium ...')
  spawnSync('sh', ['-c', INSTALL], { stdio: ['ignore', 'ignore', 'inherit'] })
}
try {
  const browser = await chromium.launch(browserToLaunch())
  console.log(`Chromium ${browser.version()}`)
  await browser.close()
} catch ({ message }) {
  console.error(message)
  console.error('No browser starts: install Chromium, or name one with CHROMIUM=/path/to/chrome.')
  process.exit(1)
}
