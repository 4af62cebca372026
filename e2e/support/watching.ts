import type { BrowserContext, Page } from 'playwright-core'

/** Games are shown by region. */
export const allowLocation = async (profile: BrowserContext) => {
  await profile.grantPermissions(['geolocation'])
  await profile.setGeolocation({ latitude: 40.7, longitude: -74 })
}

/** Tells which stream the app has asked for last. */
export const followStreams = (page: Page) => {
  let last: string | undefined
  page.on('request', (request) => {
    last = /\/play\/v1\/asset\/([^/?]+)/.exec(request.url())?.[1] ?? last
  })
  return async () => last
}

/** Not only begun: a live stream's time is never at its start. */
export const untilPlaying = (page: Page) =>
  page.waitForFunction(() => {
    const { paused, played } = document.querySelector('video') ?? {}
    const last = (played?.length ?? 0) - 1
    return !paused && played && last >= 0 && played.end(last) - played.start(last) > 0.2
  })

/** A page reads the player's code while it is idle; without a connection it would come too late. */
export const untilPlayerIsRead = (page: Page) =>
  page.waitForFunction(() =>
    performance.getEntriesByType('resource').some(({ name }) => /\/players-[^/]+\.js$/.test(name)),
  )
