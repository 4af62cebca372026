import type { Page } from 'playwright-core'
import type { LoadedRequest } from './rounds'

export interface FirstView {
  /** When the awaited element became visible, in ms after the page's request. */
  readonly standsAfter: number
  /** All requests that were answered by then. */
  readonly requests: readonly LoadedRequest[]
}

/** Starts the app and waits for the element. */
export const startApp = async (page: Page, origin: string, testId: string): Promise<FirstView> => {
  await page.goto('about:blank')
  await page.goto(origin, { waitUntil: 'commit' })
  const firstFrame = await page.waitForFunction(
    (selector) =>
      document.querySelector(selector)?.getClientRects().length ? performance.now() : undefined,
    `[data-testid="${testId}"]`,
  )
  const standsAfter = (await firstFrame.jsonValue()) ?? Number.NaN
  // Work after the first view would slow down the next start.
  await page.waitForLoadState('networkidle')
  const requests = await page.evaluate(() =>
    ['navigation', 'resource']
      .flatMap((type) => performance.getEntriesByType(type))
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .map(({ decodedBodySize, name, requestStart, responseEnd }) => ({
        path: name.replace(location.origin, ''),
        // The browser can delay a request until a connection is free. This is when it was sent.
        from: requestStart,
        to: responseEnd,
        bytes: decodedBodySize,
      })),
  )
  return { standsAfter, requests: requests.filter(({ to }) => to > 0 && to <= standsAfter) }
}
