import { chromium } from 'playwright-core'

/** A browser that can open local files with links to other files. */
export const openBrowser = () =>
  chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--allow-file-access-from-files', '--no-sandbox'],
  })
