/*
 * Runs StreamFinder against canned HTTP answers and checks two decisions: whether the play service
 * is asked to put an ad into the stream, and which address is finally played. The first table goes
 * through the play service with a video that has an ID. The second uses a bare file address, which
 * skips that service and only reads the manifest.
 */
import { httpRequest } from '@/platform/network/http'
import { answering } from '@/testing/video/fakeAnswers'
import { incrementVideoWatched, resetVideosWatched } from '../ads/adFrequency'
import { PlayToken } from '../services/PlayToken'
import { StreamFinder } from './StreamFinder'

jest.mock('@/config/QORAPIConfig', () => ({
  QORAPIConfig: { getAuthToken: async () => ({ accessToken: 'token' }) },
}))

const getAsset = jest.spyOn(PlayToken, 'getAsset').mockResolvedValue({ accessUrl: '/access' })

const serve = (answers: Readonly<Record<string, string>>) =>
  jest.mocked(httpRequest).mockImplementation(answering(answers))

// The count of watched videos outlives a test, so without this reset a case would depend on the
// ones before it.
beforeEach(async () => {
  await resetVideosWatched()
  serve({ '/access': '{"master_m3u8":"/stitched.m3u8","session_id":"one"}' })
})

const stitched = {
  analytics: {},
  adConfig: { preroll: {} },
  enableServersidePreroll: true,
  isMuted: false,
}

const VIDEO = { mcpID: 'kick' }

// With no `frequency`, an ad comes at count 0 but not at count 1. With `frequency: 1`, it still
// comes at count 1.
test.each([
  ['an ad into the first film', stitched, 0, 'one'],
  ['no ad into the second film', stitched, 1, undefined],
  [
    'an ad into the second film, if each film has one',
    { ...stitched, adConfig: { preroll: { frequency: 1 } } },
    1,
    'one',
  ],
  ['no ad into a film if ads are off', { ...stitched, disableAds: true }, 0, undefined],
  ['no ad into a live stream', { ...stitched, live: true }, 0, undefined],
  [
    'an ad into a live stream, if that is allowed',
    { ...stitched, live: true, showLivePreroll: true },
    0,
    'one',
  ],
  [
    'no ad into a film if the player shows ads itself',
    { ...stitched, enableServersidePreroll: false },
    0,
    undefined,
  ],
])('the play service puts %s', async (_name, viewer, watched, session) => {
  if (watched) await incrementVideoWatched()
  const found = await new StreamFinder().find(VIDEO, viewer)
  expect(found).toMatchObject({
    currentVideo: { sessionId: session, url: session ? '/stitched.m3u8' : '/access' },
  })
  // The spy keeps the calls of earlier cases, so only the last one belongs to this case. A missing
  // ad tag counts as no ad.
  const { adTagUrl } = getAsset.mock.lastCall?.[0] ?? {}
  expect(adTagUrl?.includes('output=xml_vmap1') ?? false).toBe(session !== undefined)
})

const manifest = (content: string) => `<?xml version="1.0"?><MPD>${content}</MPD>`
const DASH = 'https://cdn.test/kick.mpd'

test.each([
  [
    'with another address',
    manifest('<Location>live/kick.mpd?a=1</Location>'),
    'https://cdn.test/live/kick.mpd?a=1',
  ],
  ['without another address', manifest(''), DASH],
  ['with an address of unknown format', manifest('<Location>/kick</Location>'), DASH],
  ['that is cut off', '<MPD', DASH],
])(
  'a stream plays from the address in its manifest, if that is valid: a manifest %s',
  async (_name, text, url) => {
    // Replaces the answers set before each test, so only the manifest can be fetched here.
    serve({ [DASH]: text })
    const found = await new StreamFinder().find({ url: DASH }, stitched)
    expect(found).toMatchObject({ currentVideo: { url } })
  },
)
