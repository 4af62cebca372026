import { chromium } from 'playwright-core'
import { browserToLaunch } from './checks/browser.mjs'

/** A browser in which local pages can load other local files. */
export const openBrowser = () =>
  chromium.launch({
    ...browserToLaunch(),
    args: ['--allow-file-access-from-files', '--no-sandbox'],
  })
