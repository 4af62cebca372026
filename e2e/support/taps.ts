import assert from 'node:assert/strict'
import type { Locator } from 'playwright-core'
import { arrives } from './waits'

/**
 * Returns a function that taps the middle of the element as it is now, whatever is there later. The
 * time of the touch, in ms since 1970, can be in the past, as if the page had been too busy to handle it.
 */
export const tapsOn = async (element: Locator) => {
  await element.scrollIntoViewIfNeeded()
  await arrives(element)
  const box = await element.boundingBox()
  assert.ok(box)
  const finger = { x: box.x + box.width / 2, y: box.y + box.height / 2 }
  const page = element.page()
  const session = await page.context().newCDPSession(page)
  return async (time = Date.now()) => {
    const timestamp = time / 1000
    const send = (type: 'touchEnd' | 'touchStart', touchPoints: (typeof finger)[]) =>
      session.send('Input.dispatchTouchEvent', { timestamp, touchPoints, type })
    await send('touchStart', [finger])
    await send('touchEnd', [])
  }
}
