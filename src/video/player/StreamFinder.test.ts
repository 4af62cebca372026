import { httpRequest } from '@/platform/network/http'
import { incrementVideoWatched, resetVideosWatched } from '../ads/adFrequency'
import { answering } from '../ads/fakeAnswers'
import { PlayToken } from '../services/PlayToken'
import { StreamFinder } from './StreamFinder'

jest.mock('@/auth/QORAPIConfig', () => ({
  QORAPIConfig: { getAuthToken: async () => ({ accessToken: 'token' }) },
}))
jest.mock('@/platform/network/http')

const getAsset = jest.spyOn(PlayToken, 'getAsset').mockResolvedValue({ accessUrl: '/access' })

const serve = (answers: Readonly<Record<string, string>>) =>
  jest.mocked(httpRequest).mockImplementation(answering(answers))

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

test.each([
  ['first film', stitched, 0, 'one'],
  ['second film', stitched, 1, undefined],
  [
    'second film, where each has ads',
    { ...stitched, adConfig: { preroll: { frequency: 1 } } },
    1,
    'one',
  ],
  ['film for a viewer without ads', { ...stitched, disableAds: true }, 0, undefined],
  ['live stream', { ...stitched, live: true }, 0, undefined],
  ['live stream with ads before it', { ...stitched, live: true, showLivePreroll: true }, 0, 'one'],
  [
    'film of a player with ads of its own',
    { ...stitched, enableServersidePreroll: false },
    0,
    undefined,
  ],
])('the play service puts ads into some streams: %s', async (_name, viewer, watched, session) => {
  if (watched) await incrementVideoWatched()
  const found = await new StreamFinder().find(VIDEO, viewer)
  expect(found).toMatchObject({
    currentVideo: { sessionId: session, url: session ? '/stitched.m3u8' : '/access' },
  })
  const { adTagUrl } = getAsset.mock.lastCall?.[0] ?? {}
  expect(adTagUrl?.includes('output=xml_vmap1') ?? false).toBe(session !== undefined)
})

const manifest = (content: string) => `<?xml version="1.0"?><MPD>${content}</MPD>`
const DASH = 'https://cdn.test/kick.mpd'

test.each([
  [
    'of another place',
    manifest('<Location>live/kick.mpd?a=1</Location>'),
    'https://cdn.test/live/kick.mpd?a=1',
  ],
  ['of no other place', manifest(''), DASH],
  ['of what no player would know', manifest('<Location>/kick</Location>'), DASH],
  ['torn', '<MPD', DASH],
])('a stream plays from where its description says: one %s', async (_name, text, url) => {
  serve({ [DASH]: text })
  const found = await new StreamFinder().find({ url: DASH }, stitched)
  expect(found).toMatchObject({ currentVideo: { url } })
})
