import type { BrowserContext, Page } from 'playwright-core'

/** Lets the app read the position, since games are shown by region. */
export const allowLocation = async (profile: BrowserContext) => {
  await profile.grantPermissions(['geolocation'])
  await profile.setGeolocation({ latitude: 40.7, longitude: -74 })
}

/** Returns a function that tells the last requested stream. */
export const followStreams = (page: Page) => {
  let last: string | undefined
  page.on('request', (request) => {
    last = /\/play\/v1\/asset\/([^/?]+)/.exec(request.url())?.[1] ?? last
  })
  return async () => last
}

/** Checks the played time, since the position of a live stream doesn't start at 0. */
export const untilPlaying = (page: Page) =>
  page.waitForFunction(() => {
    const { paused, played } = document.querySelector('video') ?? {}
    const last = (played?.length ?? 0) - 1
    return !paused && played && last >= 0 && played.end(last) - played.start(last) > 0.2
  })

/** Waits until the player's code has loaded. Call this before a test cuts the connection. */
export const untilPlayerIsRead = (page: Page) =>
  page.waitForFunction(() =>
    performance.getEntriesByType('resource').some(({ name }) => /\/players-[^/]+\.js$/.test(name)),
  )
