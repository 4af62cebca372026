import type { Locator, Page } from 'playwright-core'

declare global {
  interface Window {
    tappedAt?: number | undefined
  }
}

/** Measures the page's processor time, in ms, until the returned function is called. */
const workOf = async (page: Page) => {
  const session = await page.context().newCDPSession(page)
  await session.send('Performance.enable', { timeDomain: 'threadTicks' })
  const read = async () => {
    const { metrics } = await session.send('Performance.getMetrics')
    return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? Number.NaN) * 1000
  }
  const before = await read()
  return async () => {
    const after = await read()
    await session.detach()
    return after - before
  }
}

/** Time from a tap to the first frame with the content, and the page's work until then, in ms. */
export const tapToContent = async (page: Page, button: Locator, content: string) => {
  await button.waitFor()
  const endWork = await workOf(page)
  await page.evaluate(() =>
    addEventListener('click', ({ timeStamp }) => (window.tappedAt = timeStamp), {
      capture: true,
      once: true,
    }),
  )
  // Starts before the tap, so that the communication with the browser doesn't count.
  const shown = page.waitForFunction((selector) => {
    if (!window.tappedAt) return undefined
    const isThere = [...document.querySelectorAll(selector)].some((element) => {
      const { left, right, width } = element.getBoundingClientRect()
      // Covered screens are `inert` and don't count.
      return width > 0 && left < innerWidth && right > 0 && !element.closest('[inert]')
    })
    return isThere ? performance.now() - window.tappedAt : undefined
  }, content)
  await button.click()
  const wait = await (await shown).jsonValue()
  const work = await endWork()
  await page.evaluate(() => (window.tappedAt = undefined))
  return { wait: wait ?? Number.NaN, work }
}
