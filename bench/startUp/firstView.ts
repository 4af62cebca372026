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
  const requests = await page.evaluate(() =>
    ['navigation', 'resource']
      .flatMap((type) => performance.getEntriesByType(type))
      .filter((entry) => entry instanceof PerformanceResourceTiming)
      .map(({ decodedBodySize, name, responseEnd, startTime }) => ({
        path: name.replace(location.origin, ''),
        from: startTime,
        to: responseEnd,
        bytes: decodedBodySize,
      })),
  )
  return { standsAfter, requests: requests.filter(({ to }) => to > 0 && to <= standsAfter) }
}
