/** @jest-environment node */
import { MAIN_USER } from '../leagues/owners'
import { openTestServer } from '../testing/testServer'

/**
 * `read` returns only the data, while `play` and `send` keep the whole reply so that tests can
 * check the status.
 */
const open = async () => {
  const { ask, server, signIn } = await openTestServer()
  const token = await signIn(MAIN_USER.email)
  return {
    read: async (url: string) => (await ask('GET', url, { token })).data,
    play: (id: string) => ask('POST', `/play/v1/asset/${id}`, { token }),
    send: (body: object) => ask('POST', '/utilities/v1/history', { body, token }),
    server,
  }
}

/**
 * The tests share one server and one sign-in. Each awaits the same promise, so a failed start
 * fails them all, and what one test stores is still there for the next.
 */
const opening = open()

test.each(['mixed/vuzazad-app-home', 'videos', 'videos/stories', 'videos/clips'])(
  'the play service plays the videos in %s, and their pictures exist',
  async (list) => {
    const { play, read, server } = await opening
    const { items } = await read(`/content/v1/${list}`)
    // An item without playback ids adds nothing, and one with a list adds each of them. At most
    // eight are played per list.
    const ids = items.flatMap(({ mcpPlaybackId = [] }) => mcpPlaybackId).slice(0, 8)
    expect(ids.length).toBeGreaterThan(0)
    for (const id of ids) {
      const { data, status } = await play(id)
      // The id is compared along with the status only so that a failure names the video.
      expect([id, status]).toEqual([id, 200])
      const { previews, thumbnails } = data.metadata
      // The play service gives the address of the sheets without its ending; `-M0.jpg` completes
      // it for the first sheet.
      const sheets = previews ? [`${previews.url}-M0.jpg`] : []
      const files = thumbnails.map(({ url = '' }) => url)
      const addresses = [data.accessUrl, ...files, ...sheets]
      for (const address of addresses) {
        // The addresses are absolute, but `inject` needs only the path on this server.
        expect((await server.inject(new URL(address).pathname)).statusCode).toBe(200)
      }
    }
  },
)

// The first column only completes the test's name.
test.each([
  ['that doesn’t exist', 'no-such-film', 404, 'NOT_FOUND'],
  ['that was withdrawn', 'last-anthem', 404, 'NOT_FOUND'],
  ['for customers of a TV provider', 'locker-room', 403, 'PROVIDER_REQUIRED'],
])('the play service refuses a video %s', async (_name, id, status, errorReason) => {
  const reply = await (await opening).play(id)
  expect([reply.status, reply.data.errorReason]).toEqual([status, errorReason])
})

test('the watch history keeps how far a user has watched; nobody else can change it', async () => {
  const { read, send } = await opening
  const entry = { finished: false, time: 75, type: 'replays', uid: MAIN_USER.gigyaUID }
  await send({ ...entry, id: 'opening-night' })
  await send({ ...entry, finished: true, id: 'two-minutes-of-kicks' })
  // The second report about the same video replaces the first: its time goes from 75 to 90, and
  // there is still one entry for it.
  expect((await send({ ...entry, id: 'opening-night', time: 90 })).status).toBe(200)

  const address = `/utilities/v1/history/${MAIN_USER.gigyaUID}`
  expect(await read(address)).toEqual([{ ...entry, id: 'opening-night', time: 90 }])
  // Three reports about two videos make two entries; the finished one is listed only on request.
  expect(await read(`${address}?includeFinished=true`)).toHaveLength(2)
  expect((await send({ ...entry, id: 'opening-night', uid: 'somebody else' })).status).toBe(403)
})
