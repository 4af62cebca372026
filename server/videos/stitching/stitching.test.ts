/** @jest-environment node */
import { DAY, MINUTE } from '@/util/durations'
import { elementsOf, readXml } from '@/util/readXml'
import { recordAt } from '@/util/shapeRecord'
import { MAIN_USER } from '../../leagues/owners'
import { openTestServer } from '../../testing/testServer'
import { gameStreamId } from '../schedule/games'

/**
 * `stitch` takes the path of a player: it signs in, requests the asset with an ad tag, reads the
 * access file, and then the break list whose address it finds there.
 */
const open = async () => {
  const { ask, clock, season, server, signIn } = await openTestServer()
  // `inject` hands the request to the server without a network, so only the path of the address is
  // used; a query would be lost.
  const read = async (address: string) => (await server.inject(new URL(address).pathname)).body
  /** Requests a video's stream with the ads of this slot. */
  const stitch = async (id: string, slot: string, unit = '/1/app/home') => {
    // Encoded on its own, so that the `=` inside `slot=video` stays part of the value of
    // `cust_params`.
    const targeting = encodeURIComponent(`slot=${slot}`)
    const adTagUrl = `http://ads.test/gampad/ads?iu=${unit}&cust_params=${targeting}`
    // A new token each time, because the clock moves on.
    const token = await signIn(MAIN_USER.email)
    const { data } = await ask('POST', `/play/v1/asset/${id}`, { body: { adTagUrl }, token })
    const access = JSON.parse(await read(data.accessUrl))
    return { ...access, breaks: await read(access.interstitials) }
  }
  return { ask, clock, read, season, stitch }
}

/**
 * All tests here share one server and one clock, which some of them move forward. A test must
 * therefore count from `clock.now` and not from a fixed time.
 */
const opening = open()

/** Start times of the ads in a playlist, in seconds. */
const adsIn = (playlist: string) =>
  playlist
    .split('\n')
    .filter((line) => line.endsWith('.m4s'))
    .flatMap((line, index) => (line.endsWith('ad-1/0.m4s') ? [index * 3] : []))

const startsIn = (breaks: string) => {
  const group = recordAt(readXml(breaks), 'atv', 'body', 'interstitialGroup')
  return elementsOf(group.interstitial).map((one) => Number(recordAt(one).start))
}

test('a film’s stream has the whole film, and its ads at the listed times', async () => {
  const { read, stitch } = await opening
  const { breaks, master_m3u8: main } = await stitch('opening-night', 'video')
  const playlist = await read(main.replace('main', 'wide'))
  // At 3 seconds a piece, 408 is piece 136. The first ad takes 4 of the pieces before it, so this
  // break lies at piece 132 of the film. Likewise 816 is piece 272, which is piece 264 after two
  // ads.
  expect(startsIn(breaks)).toEqual([0, 408, 816])
  expect(adsIn(playlist)).toEqual([0, 408, 816])
  const film = playlist.split('\n').filter((line) => /wide-\d\/\d+\.m4s/.test(line))
  // Numbers from 0 to 399 without a gap show that the film goes on after an ad at the piece where
  // it stopped.
  expect(film.map((line) => Number(/(\d+)\.m4s/.exec(line)?.[1]))).toEqual([
    ...Array.from({ length: 400 }).keys(),
  ])
})

test('a live game’s stream grows with the clock, and keeps every ad', async () => {
  const { clock, read, season, stitch } = await opening
  const game = season.games.find(({ kickoff }) => kickoff > clock.now)
  if (!game) throw new Error('The season is over')
  clock.now = game.kickoff + MINUTE
  const { breaks, master_m3u8: main } = await stitch(gameStreamId(game), 'driver')
  const look = () => read(main.replace('main', 'wide'))
  // The break at 21 seconds is listed at once, although the playlist hasn't reached it. A new
  // viewer gets 3 pieces, all of them from the first ad.
  expect(startsIn(breaks)).toEqual([0, 21])
  expect(adsIn(await look())).toEqual([0])
  clock.now += MINUTE
  const later = await look()
  // A minute adds 20 pieces to the first 3, so the playlist now reaches past piece 7, where the
  // second ad begins.
  expect(adsIn(later)).toEqual([0, 21])
  // This tag would tell a player that nothing more comes, and it would stop loading the playlist
  // again.
  expect(later).not.toContain('ENDLIST')
})

test('an unsold ad unit adds no ads', async () => {
  const { read, stitch } = await opening
  const { breaks, master_m3u8: main } = await stitch('opening-night', 'video', '/1/app/unsold')
  expect(startsIn(breaks)).toEqual([])
  expect(adsIn(await read(main.replace('main', 'wide')))).toEqual([])
})

test('an ad session keeps the video player’s report of what is on air', async () => {
  const { ask, stitch } = await opening
  const { session_id: id } = await stitch('opening-night', 'video')
  const tell = (anvsid: string, body: string) =>
    ask('POST', `/server/session/update?anvsid=${anvsid}`, {
      body,
      headers: { 'content-type': 'application/json' },
    })
  const report = encodeURIComponent('{"dfp":{"dfp_ad_video":"/qorn"}}')
  // The first call has a good report but an unknown session. The second has a known session, but
  // its body decodes to a lone `{`.
  expect(await tell('another', report)).toMatchObject({ status: 404 })
  expect(await tell(id, '%7B')).toMatchObject({ status: 400 })
  expect(await tell(id, report)).toMatchObject({ status: 200 })
  // Only the record inside `dfp` is kept, without its wrapper.
  expect((await ask('GET', `/server/session?anvsid=${id}`)).data).toEqual({ dfp_ad_video: '/qorn' })
})

test('an ad session is deleted after a day', async () => {
  const { clock, read, stitch } = await opening
  const first = await stitch('opening-night', 'video')
  clock.now += DAY
  const second = await stitch('opening-night', 'video')
  // The first session is exactly a day old here and still answers; one more minute ends it, while
  // the second is then just a minute old.
  expect(await read(first.master_m3u8)).toContain('#EXTM3U')
  clock.now += MINUTE
  await stitch('opening-night', 'video')
  expect(await read(first.master_m3u8)).toContain('notFound')
  expect(await read(second.master_m3u8)).toContain('#EXTM3U')
})
