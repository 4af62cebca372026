import { spawnSync } from 'node:child_process'

// This version of the browser draws no window, which makes the browser tests a third faster.
export const SHELL = 'chromium-headless-shell'
const NAMES = [SHELL, 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

const onPath = (name) => {
  const { status, stdout } = spawnSync('sh', ['-c', `command -v ${name}`], { encoding: 'utf8' })
  return status === 0 ? stdout.trim() : undefined
}

/** The browser that the browser tests drive. */
export const findBrowser = () => process.env.CHROMIUM || NAMES.map(onPath).find(Boolean)

export const canInstall = () => process.getuid?.() === 0 && Boolean(onPath('apt-get'))
