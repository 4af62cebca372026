import type { Page } from 'playwright-core'
import type { LoadedRequest } from './rounds'

export interface FirstView {
  /** Milliseconds from the request of the page, by the page's own clock. */
  readonly standsAfter: number
  /** What had been read by then. */
  readonly requests: readonly LoadedRequest[]
}

/** Starts the app anew, until the element is on the screen. */
export const startApp = async (page: Page, origin: string, testId: string): Promise<FirstView> => {
  await page.goto('about:blank')
  await page.goto(origin, { waitUntil: 'commit' })
  const firstFrame = await page.waitForFunction(
    (selector) =>
      document.querySelector(selector)?.getClientRects().length ? performance.now() : undefined,
    `[data-testid="${testId}"]`,
  )
  const standsAfter = (await firstFrame.jsonValue()) ?? Number.NaN
  // What still goes on behind the first view would hold up the next start.
  await page.waitForLoadState('networkidle')
  const requests = await page.evaluate(() =>
    ['navigation', 'resource']
      .flatMap((type) => performance.getEntriesByType(type))
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .map(({ decodedBodySize, name, requestStart, responseEnd }) => ({
        path: name.replace(location.origin, ''),
        // When it went out: the browser may have kept it until a connection was free.
        from: requestStart,
        to: responseEnd,
        bytes: decodedBodySize,
      })),
  )
  return { standsAfter, requests: requests.filter(({ to }) => to > 0 && to <= standsAfter) }
}
