import { chromium } from 'playwright-core'

/** A browser that draws files, which may refer to others beside them. */
export const openBrowser = () =>
  chromium.launch({
    executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
    args: ['--allow-file-access-from-files', '--no-sandbox'],
  })
