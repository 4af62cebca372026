import { spawnSync } from 'node:child_process'

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

const onPath = (name) => {
  const { status, stdout } = spawnSync('sh', ['-c', `command -v ${name}`], { encoding: 'utf8' })
  return status === 0 ? stdout.trim() : undefined
}

const find = () => process.env.CHROMIUM || NAMES.map(onPath).find(Boolean)

const canInstall = () => process.getuid?.() === 0 && Boolean(onPath('apt-get'))

/** The browser that the end-to-end tests drive; installed where the system lets us. */
export const findBrowser = () => {
  const found = find()
  if (found) return found
  if (canInstall()) {
    console.log('Installing Chromium for the end-to-end tests ...')
    spawnSync('sh', ['-c', 'apt-get update -qq && apt-get install -y -qq chromium'], {
      stdio: ['ignore', 'ignore', 'inherit'],
    })
  }
  const installed = find()
  if (!installed) {
    console.error('No browser found: install Chromium, or name one with CHROMIUM=/path/to/chrome.')
    process.exit(1)
  }
  return installed
}
