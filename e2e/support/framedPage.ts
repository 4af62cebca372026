import type { Page } from 'playwright-core'
import { arrives } from './waits'

const isUncovered = (frame: Element | null) => {
  if (!frame) return false
  const { height, left, top, width } = frame.getBoundingClientRect()
  return document.elementFromPoint(left + width / 2, top + height / 2) === frame
}

/**
 * The web page that the app shows in a frame, such as the sign-in page. Waits until the loading
 * indicator no longer covers it, since that would take the first press.
 */
export const framedPage = async (page: Page) => {
  const frame = page.locator('iframe')
  await arrives(frame)
  await page.waitForFunction(isUncovered, await frame.elementHandle())
  return page.frameLocator('iframe')
}
