import assert from 'node:assert/strict'
import { isDeepStrictEqual } from 'node:util'
import type { Locator, Page } from 'playwright-core'
import { PATIENCE } from './browser'

/**
 * By the page's own clock: whatever it meant to do by then has happened, however slow the machine.
 * For what takes the app its time, and for what must not happen; anything else is waited for itself.
 */
export const letPass = (page: Page, milliseconds: number) =>
  page.evaluate((time) => new Promise<void>((end) => setTimeout(end, time)), milliseconds)

const MOST_STEPS = 300

/** Does the same until it has led there, such as scrolling to what lies far down. */
export const repeatUntil = async (
  page: Page,
  isThere: () => Promise<boolean> | boolean,
  act: () => Promise<unknown>,
) => {
  for (let step = 0; !(await isThere()); step += 1) {
    assert.ok(step < MOST_STEPS, 'It leads nowhere')
    await act()
    await letPass(page, 100)
  }
}

/** Asserts what comes to be so sooner or later. */
export const becomes = async <Value>(
  page: Page,
  read: () => Promise<Value>,
  expected: NoInfer<Value>,
) => {
  const deadline = Date.now() + PATIENCE
  let value = await read()
  while (!isDeepStrictEqual(value, expected) && Date.now() < deadline) {
    await letPass(page, 50)
    value = await read()
  }
  assert.deepEqual(value, expected)
}

const isInWindow = (element: Element) => {
  const { bottom, left, right, top } = element.getBoundingClientRect()
  return left >= 0 && top >= 0 && right <= innerWidth + 1 && bottom <= innerHeight + 1
}

/** Until an element has slid into the window. A press on it before that would land beside it. */
export const arrives = async (element: Locator) => {
  const node = await element.elementHandle()
  assert.ok(node)
  await element.page().waitForFunction(isInWindow, node)
  await node.waitForElementState('stable')
}

/** Leads on from here. So soon after the last press it would count as that one's second tap. */
export const goOnBy = async (button: Locator) => {
  await letPass(button.page(), 600)
  await button.click()
}
