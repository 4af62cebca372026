// Finds the browser of the browser tests, or installs it where the system lets us.
import { spawnSync } from 'node:child_process'
import { canInstall, findBrowser, SHELL } from './browser.mjs'

// Another checkout on this machine may be installing the browser, so this waits for it.
const INSTALL = `flock /tmp/install-chromium.lock sh -c '
  install="apt-get install -y -qq -o DPkg::Lock::Timeout=600"
  command -v ${SHELL} || command -v chromium || (apt-get update -qq && ($install ${SHELL} || $install chromium))'`

if (!findBrowser() && canInstall()) {
  console.log('Installing Chromium ...')
  spawnSync('sh', ['-c', INSTALL], { stdio: ['ignore', 'ignore', 'inherit'] })
}
const browser = findBrowser()
if (!browser || spawnSync(browser, ['--version']).status !== 0) {
  const fault = browser ? `${browser} doesn’t start` : 'No browser found'
  console.error(`${fault}: install Chromium, or name one with CHROMIUM=/path/to/chrome.`)
  process.exit(1)
}
console.log(browser)
