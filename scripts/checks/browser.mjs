import { existsSync } from 'node:fs'
import { delimiter, join } from 'node:path'

// This version of the browser draws no window, which makes the browser tests a third faster.
export const SHELL = 'chromium-headless-shell'
const NAMES = [SHELL, 'chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable']

const onPath = (name) => {
  const folders = process.env.PATH?.split(delimiter) ?? []
  return folders.map((folder) => join(folder, name)).find(existsSync)
}

/** The browser that the browser tests drive, if it is named or on the path. */
export const findBrowser = () => process.env.CHROMIUM || NAMES.map(onPath).find(Boolean)

/** For Playwright, which knows where browsers are usually installed. Every Windows has Edge. */
export const browserToLaunch = () => {
  const executablePath = findBrowser()
  if (executablePath) return { executablePath }
  return { channel: process.platform === 'win32' ? 'msedge' : 'chrome' }
}

export const canInstall = () => process.getuid?.() === 0 && Boolean(onPath('apt-get'))
