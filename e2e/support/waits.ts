import assert from 'node:assert/strict'
import { once } from 'node:events'
import { isDeepStrictEqual } from 'node:util'
import type { BrowserContext, Locator, Page } from 'playwright-core'
import { PATIENCE } from './browser'

/**
 * Waits by the page's clock, so that it also works on slow machines. Use it for delays of the app,
 * and before checking that something has not happened. Wait for everything else directly.
 */
export const letPass = (page: Page, milliseconds: number) =>
  page.evaluate((time) => new Promise<void>((end) => setTimeout(end, time)), milliseconds)

/** Leaves requests without an answer until the returned function is called. */
export const holdRequests = async (within: BrowserContext | Page, url: RegExp | string) => {
  const release = new EventTarget()
  const released = once(release, 'release')
  await within.route(url, async (route) => {
    await released
    await route.fallback()
  })
  return () => release.dispatchEvent(new Event('release'))
}

/** Lets the league act on the first change at this address, but loses its answer. */
export const loseAnswer = async (within: BrowserContext | Page, url: RegExp | string) => {
  let isLost = false
  await within.route(url, async (route) => {
    if (isLost || route.request().method() !== 'POST') return route.fallback()
    isLost = true
    await route.fetch()
    return route.abort()
  })
}

const MOST_STEPS = 300

/** Repeats `act` until `isThere`, for example to scroll to an element. */
export const repeatUntil = async (
  page: Page,
  isThere: () => Promise<boolean> | boolean,
  act: () => Promise<unknown>,
) => {
  for (let step = 0; !(await isThere()); step += 1) {
    assert.ok(step < MOST_STEPS, 'Not reached after all steps')
    await act()
    await letPass(page, 100)
  }
}

/** Waits until the value equals `expected`. */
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

/** Waits until the whole element is in the window and has stopped moving. */
export const arrives = async (element: Locator) => {
  const node = await element.elementHandle()
  assert.ok(node)
  await element.page().waitForFunction(isInWindow, node)
  await node.waitForElementState('stable')
}

/** Waits for a toast while the press is still running, since a toast disappears after 3 seconds. */
export const showsToast = async (page: Page, text: RegExp | string, press: Promise<unknown>) => {
  await Promise.all([press, page.getByTestId('toast').getByText(text).first().waitFor()])
}

/** Waits before the press, since the app ignores a tap right after another. */
export const goOnBy = async (button: Locator) => {
  await letPass(button.page(), 600)
  await button.click()
}
