import { newProfile } from '../../e2e/support/browser'
import type { OpenLeague } from '../../e2e/support/league'

/** A slow connection: 1.6 Mbit/s down, 0.75 Mbit/s up, 300 ms for each round trip. */
const FAR_AWAY = {
  offline: false,
  latency: 300,
  downloadThroughput: 200_000,
  uploadThroughput: 94_000,
}

/** Opens the app in a new browser. Returns the ms until anything appears, and until home does. */
export const visitFirst = async ({ origin }: OpenLeague) => {
  const page = await (await newProfile('phone')).newPage()
  const session = await page.context().newCDPSession(page)
  await session.send('Network.enable')
  await session.send('Network.emulateNetworkConditions', FAR_AWAY)
  await page.goto(origin, { waitUntil: 'commit' })
  // A locator would check only twice a second.
  const home = await page.waitForFunction(() =>
    document.querySelector('[aria-label^="Join a League"]')?.getClientRects().length
      ? performance.now()
      : undefined,
  )
  const startsAfter = (await home.jsonValue()) ?? Number.NaN
  const seesAfter = await page.evaluate(
    () => performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? Number.NaN,
  )
  await page.context().close()
  return { seesAfter, startsAfter }
}
