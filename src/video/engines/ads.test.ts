/*
 * Runs an `AnvatoEngine` on fake timers with the ad service and the tracking mocked. `open` loads
 * a film and hands back its ad, the engine, the film's player and a growing list of the start and
 * ad events. The tests then call the observer methods, such as `onPlaying` and `onTime`,
 * themselves, so each test decides the order in which film and ad report. What they compare is the
 * order of the events, the tracked texts and the calls to the players.
 */
import { reportAd, requestAd, type VideoAd } from '@/platform/services/adPlayer'
import { createEngineProps } from '@/testing/video/fakeEngineProps'
import { EventEmitter } from '../framework/EventEmitter'
import { EVENTS } from '../framework/events'
import { trackEvent } from '../tracking'
import type { ResolvedVideo } from '../videoItem'
import { AnvatoEngine } from './anvato/AnvatoEngine'

jest.mock('@/platform/services/adPlayer')
jest.mock('../tracking')

const { PLAYER } = EVENTS

const AD: VideoAd = {
  address: 'https://ads.test/ad.mp4',
  clickThroughUrl: 'https://brand.test',
  duration: 12,
  reports: {
    click: [],
    complete: [],
    firstQuartile: [],
    impression: [],
    midpoint: [],
    skip: [],
    thirdQuartile: [],
  },
  skippableAfter: 5,
}

const LOADED = {
  availableAudioTracks: [],
  availableSubtitleTracks: [],
  availableVideoTracks: [],
  duration: 60,
  videoSource: null,
}

const reported = () => jest.mocked(trackEvent).mock.calls.map(([event]) => event)

/**
 * Only these four types end up in `heard`, so the expected lists leave out pauses, buffering and
 * times.
 */
const TOLD = [PLAYER.AD_ENDED, PLAYER.AD_SLOTS_DETECTED, PLAYER.AD_STARTED, PLAYER.STARTED]

const open = async (video: ResolvedVideo = {}, settings = {}) => {
  const eventEmitter = new EventEmitter()
  const heard: unknown[] = []
  for (const e of TOLD) eventEmitter.on({ callback: ({ type }) => heard.push(type), e })
  const engine = new AnvatoEngine({
    ...createEngineProps(eventEmitter),
    getPrerollAd: () => ({
      config: { adTagUrl: 'https://ads.test' },
      overrideWithSenderFrequency: true,
    }),
    ...settings,
  })
  const currentVideo = { url: '/film.webm', ...video }
  engine.load({ currentVideo, currentVideoIndex: 0, playlist: [] })
  // Advancing by 0 ms lets pending promises settle, so an ad request that is answered at once has
  // its answer before the test goes on.
  await jest.advanceTimersByTimeAsync(0)
  const { player: film } = engine.media
  return { ad: engine.prerolls.present, engine, film, heard }
}

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  jest.mocked(requestAd).mockResolvedValue(AD)
})

test('a film waits for its ad, then plays from the requested second', async () => {
  const { ad, engine, film, heard } = await open({ startFromInSec: 40 })
  ad?.onPlaying()
  engine.onBuffering(false)
  // Of 12 seconds, a quarter is 3 and half is 6: the time 2 passes neither, 4 passes the first
  // quartile and 6.5 the midpoint.
  for (const time of [2, 4, 6.5]) ad?.onTime(time, 12)
  await jest.advanceTimersByTimeAsync(10_000)
  expect(film.play).not.toHaveBeenCalled()

  engine.pause()
  expect(ad?.media?.player.pause).toHaveBeenCalled()
  // The pause has cleared `isWanted`, and a film begins after its ad only if it is wanted.
  // `skipAd` sets it again, which is why the film plays here despite the pause.
  engine.skipAd()
  expect(film.play).toHaveBeenCalledTimes(1)
  expect(film.currentTime).toBe(0)
  // The start at 40 seconds takes effect only once the source has loaded; until then the film's
  // time stays 0.
  film.emit('sourceLoad', LOADED)
  expect(film.currentTime).toBe(40)
  engine.onPlaying()
  expect(heard).toEqual([PLAYER.AD_STARTED, PLAYER.AD_ENDED, PLAYER.STARTED])
  expect(reported()).toEqual([
    'Video: unknown',
    'anv sdk ready',
    'preroll ad started',
    'Playback started',
  ])
  expect(jest.mocked(reportAd).mock.calls.map(([, moment]) => moment)).toEqual([
    'impression',
    'firstQuartile',
    'midpoint',
    'skip',
  ])
})

// The last value is how many milliseconds a ready film still waits: 0 if the request has already
// ended without an ad.
test.each([
  ['doesn’t exist', () => Promise.resolve(undefined), 0],
  ['can’t be loaded', () => Promise.reject(new Error('Out of reach')), 0],
  ['is late', () => Promise.resolve(AD), 300],
  ['never arrives', () => new Promise<undefined>(() => undefined), 300],
])(
  'a film that is ready waits 300 ms at most for an ad that %s',
  async (_name, answer, patience) => {
    jest.mocked(requestAd).mockImplementation(answer)
    const { ad, engine, film, heard } = await open()
    // This second passes before the film is ready and doesn't count: the 300 ms begin with
    // `onBuffering(false)`.
    await jest.advanceTimersByTimeAsync(1000)
    engine.onBuffering(false)
    // With a patience of 300, the film is still waiting after 299 ms and plays one millisecond
    // later. With 0, it has played already, and the second check shows that it isn't played twice.
    await jest.advanceTimersByTimeAsync(Math.max(0, patience - 1))
    expect(film.play).toHaveBeenCalledTimes(patience ? 0 : 1)
    await jest.advanceTimersByTimeAsync(1)
    expect(film.play).toHaveBeenCalledTimes(1)
    engine.onPlaying()
    // The film has started and left its ad behind, so an ad that plays now must not report a
    // start.
    ad?.onPlaying()
    expect(heard).toEqual([PLAYER.STARTED])
  },
)

test('an automatic reload after an error brings no second ad', async () => {
  const { engine } = await open()
  engine.load({
    currentVideo: { url: '/film.webm' },
    currentVideoIndex: 0,
    playlist: [],
    retry: true,
  })
  expect(requestAd).toHaveBeenCalledTimes(1)
  expect(engine.prerolls.isHolding).toBe(false)
})

test('an ad ends when its player closes', async () => {
  const { ad, engine, heard } = await open()
  ad?.onPlaying()
  engine.end()
  await jest.advanceTimersByTimeAsync(0)
  expect(heard).toEqual([PLAYER.AD_STARTED, PLAYER.AD_ENDED])
  expect(ad?.media?.player.release).toHaveBeenCalledTimes(1)
})

test('the start, the end and the times of ads within a stream are reported', async () => {
  const breaks = [
    { adDuration: 11, end: 11, start: 0 },
    { adDuration: 30, end: 90, start: 60 },
  ]
  const settings = { getPrerollAd: undefined }
  const { engine, heard } = await open({ interstitialAdPositions: breaks }, settings)
  // A browser may report a time before the film starts.
  engine.onTime(0, 600)
  const times: unknown[] = []
  engine.props.eventEmitter.on({
    callback: ({ data }) => times.push([data.adCurrentTime, data.adDuration]),
    e: PLAYER.PLAYHEAD,
  })
  engine.onPlaying()
  // Breaks exclude their end: 11.5 is rounded down to 11, which is already outside the first. 70
  // is 10 seconds into the break that starts at 60.
  for (const time of [0, 10, 11.5, 70, 95]) engine.onTime(time, 600)
  const inBreak = [PLAYER.AD_STARTED, PLAYER.AD_ENDED]
  expect(heard).toEqual([PLAYER.STARTED, PLAYER.AD_SLOTS_DETECTED, ...inBreak, ...inBreak])
  expect(reported().slice(-2)).toEqual(['preroll ad started', 'midroll ad started'])
  expect(times).toEqual([
    [0, 11],
    [10, 11],
    [undefined, undefined],
    [10, 30],
    [undefined, undefined],
  ])
})
