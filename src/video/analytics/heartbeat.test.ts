/*
 * Checks `prepHeartbeat` from the outside: a video and its surroundings go in, and the resulting
 * fields are compared. The first test pins down the full result for a clip, the table after it
 * checks single rules for live streams, names and providers, and the last one checks how long the
 * viewer's data is waited for. Where that data matters, `baseProperties` is replaced by a promise
 * that the test controls.
 */
import { Analytics } from '@/config/analytics/Analytics'
import { pause } from '@/util/coordination'
import { prepHeartbeat } from './heartbeat'

/**
 * Has no `connectionType` or position of its own, so the fallbacks for these show up in the
 * result.
 */
const clip = { episodeTitle: 'Best catches', id: '5', mcpID: 'clip', title: 'Catches' }
const page = { pageDetail: 'landing', siteName: 'app', siteSection: 'home', siteSubsection: '' }

/**
 * Has no `episodeId`, so the first live case gets its `show_id` from the video's `mcpID`,
 * 'stream'. The second case adds an `episodeId` to see it win.
 */
const program = {
  broadcastAiringType: 'LIVE',
  contentType: 'GAME',
  episodeTitle: undefined,
  gameCategory: 'TNF',
  gameId: undefined,
  longTitle: undefined,
  streamTitle: 'Thursday Night',
}

/**
 * Nests the fields as deep as `prepHeartbeat` looks for them.
 */
const metadataOf = (derived_metadata: object) => ({ event: { derived_metadata } })

// Without this, the replaced `baseProperties` of one test would still be in place in the next.
afterEach(() => jest.restoreAllMocks())

test('a clip is measured with details of the page and the viewer', async () => {
  const properties = Promise.resolve({ hashedEmail: 'robin', visitorMID: '77' })
  jest.spyOn(Analytics.shared, 'baseProperties', 'get').mockReturnValue(properties)
  const heartbeat = await prepHeartbeat({
    analytics: page,
    authToken: { accessToken: '', dmaCode: '501', hmaTeams: ['NY', 'BUF'] },
    currentMetadata: metadataOf({ friendlyName: 'Catches of the week', gameid: '9' }),
    currentVideo: clip,
    currentVideoIndex: 0,
    userStateMvpd: { authentication: { name: 'Cable One' } },
  })
  // `toEqual` ignores keys whose value is undefined, so fields without a value needn't be listed,
  // but empty texts must be. The position '1' is the index 0 plus 1. The two colons in a row in
  // `videoPageName` come from the empty `siteSubsection`.
  expect(heartbeat).toEqual({
    autoPlay: 'false',
    connectionType: '',
    contentPosition: '1',
    dma: '501',
    dmaTeams: 'NY,BUF',
    friendlyName: 'Catches of the week',
    game_id: '9',
    hashedEmail: 'robin',
    identityProvider: 'Cable_One',
    isAudio: 'false',
    isPersistent: 'false',
    isVertical: 'false',
    mcpID: 'clip',
    mid: '77',
    mvpdId: '',
    optimizedFor: 'tablet app',
    pavixContentID: '',
    publisher: expect.any(String),
    siteName: 'app',
    videoPageName: 'app:home::landing',
    videoSiteSection: 'home',
    videoSource: expect.any(String),
    vodOrLive: 'VOD',
  })
})

const live = { hostNetwork: 'QORN', mcpID: 'stream', title: 'QOR Network' }

// Each row has a name, the input that is laid over a plain clip, and the part of the result that
// the row is about. Other fields aren't compared.
test.each([
  [
    'the league’s channel is counted per program',
    { currentVideo: live, live: true, programBoundaryEvent: program },
    { gameCategory: 'TNF', show_id: 'stream', show_name: 'Thursday Night', vodOrLive: 'Live' },
  ],
  [
    'the program’s own channel and episode override the video’s',
    {
      currentVideo: { ...live, callSign: 'QORN' },
      live: true,
      programBoundaryEvent: { ...program, callSign: 'QORN-HD', episodeId: 'week-7' },
    },
    { callsign: 'QORN-HD', show_id: 'week-7' },
  ],
  [
    'a digital channel always counts as live',
    { currentMetadata: metadataOf({ id: 'QOR Digital Channel 2', videostreamtype: 'VOD' }) },
    { vodOrLive: 'Live' },
  ],
  [
    'a video without `mcpID` and `externalId` is reported with its own title',
    { currentVideo: { id: '5', title: 'Catches' } },
    { friendlyName: 'Catches', pavixContentID: '5' },
  ],
  [
    'the provider name "na" means that there is none',
    { analytics: { mvpdProvider: 'na' } },
    { identityProvider: '' },
  ],
])('%s', async (_name, playing, told) => {
  const heartbeat = await prepHeartbeat({ currentVideo: clip, currentVideoIndex: 0, ...playing })
  expect(heartbeat).toMatchObject(told)
})

// The viewer's data arrives after 200 ms. That is within the 5000 ms for a video on the device,
// but beyond the 50 ms for a cast one, whose `mid` therefore stays undefined.
test.each([
  ['the details of a video wait for the viewer’s id', {}, '77'],
  ['the details of a cast video don’t wait for the viewer’s id', { isCasting: true }, undefined],
])('%s', async (_name, playing, mid) => {
  const properties = pause(200).then(() => ({ visitorMID: '77' }))
  jest.spyOn(Analytics.shared, 'baseProperties', 'get').mockReturnValue(properties)
  const heartbeat = await prepHeartbeat({ currentVideo: clip, currentVideoIndex: 0, ...playing })
  expect(heartbeat.mid).toBe(mid)
})
