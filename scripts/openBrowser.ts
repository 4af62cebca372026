import { chromium } from 'playwright-core'

/** A browser in which local pages can load other local files. */
export const openBrowser = () =>
  chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--allow-file-access-from-files', '--no-sandbox'],
  })
