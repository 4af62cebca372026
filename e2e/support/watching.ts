import type { BrowserContext, Page } from 'playwright-core'

/** Lets the app read the device's location, which live television needs. */
export const allowLocation = async (profile: BrowserContext) => {
  await profile.grantPermissions(['geolocation'])
  await profile.setGeolocation({ latitude: 40.7, longitude: -74 })
}

/**
 * Makes the browser behave like Safari. The user agrees to share the location, but it can't be found.
 */
export const behaveLikeSafari = (profile: BrowserContext) =>
  profile.addInitScript(() => {
    // Missing before Safari 16.4.
    Reflect.deleteProperty(Screen.prototype, 'orientation')
    // Safari says "prompt" even after the user has agreed.
    Object.assign(Permissions.prototype, {
      async query() {
        return { state: 'prompt' }
      },
    })
    Object.assign(Geolocation.prototype, {
      getCurrentPosition(_found: unknown, fail: (error: object) => void) {
        fail({ code: 2, message: 'Position unavailable', PERMISSION_DENIED: 1 })
      },
    })
    // Safari starts a video with sound before it refuses that, so a `pause` event follows.
    const { play } = HTMLMediaElement.prototype
    HTMLMediaElement.prototype.play = async function () {
      await play.call(this)
      if (this.muted) return
      this.pause()
      throw new DOMException('Sound needs a press', 'NotAllowedError')
    }
  })

/** Returns a function that reads the id of the last requested stream. */
export const followStreams = (page: Page) => {
  let last: string | undefined
  page.on('request', (request) => {
    last = /\/play\/v1\/asset\/([^/?]+)/.exec(request.url())?.[1] ?? last
  })
  return async () => last
}

/** Waits until a video plays, even a live stream, whose `currentTime` doesn't start at 0. */
export const untilPlaying = (page: Page) =>
  page.waitForFunction(() => {
    const { paused, played } = document.querySelector('video') ?? {}
    const last = (played?.length ?? 0) - 1
    return !paused && played && last >= 0 && played.end(last) - played.start(last) > 0.2
  })

/** Waits until the video player's code has loaded. Call this before a test cuts the connection. */
export const untilPlayerIsRead = (page: Page) =>
  page.waitForFunction(() =>
    performance.getEntriesByType('resource').some(({ name }) => /\/players-[^/]+\.js$/.test(name)),
  )
