/*
 * Runs `CastEngine` against a fake receiver. The tests load videos, send the receiver's reports by
 * hand with `tellMedia`, and compare the events that the engine emits, which `openEngine` collects
 * in `heard`. Some tests attach a fake player to the same emitter, to see how the app's state
 * follows those events.
 */
import { casting } from '@/platform/services/casting/casting'
import { MEDIA_ERRORS } from '@/platform/video/media'
import { createFakeCaster, statusOf } from '@/testing/video/fakeCaster'
import { createEngineProps } from '@/testing/video/fakeEngineProps'
import { openFakePlayer } from '@/testing/video/fakePlayer'
import { recordAt } from '@/util/shapeRecord'
import type { Preroll } from '../ads/adConfig'
import { resetVideosWatched } from '../ads/adFrequency'
import { EventEmitter } from '../framework/EventEmitter'
import type { EventType } from '../framework/eventData'
import { EVENTS } from '../framework/events'
import { mayReloadHelp } from '../player/FailureReloads'
import { CastEngine } from './CastEngine'

const { CONTROLS, PLAYER } = EVENTS

const NO_AD = { config: { isActive: false }, disableAds: true }

/**
 * Listens before `begin`, so that no event is missed. Waiting for `setImmediate` lets the answers
 * about the device and the volume arrive, so the events of connecting are already in `heard` when
 * a test starts.
 */
const openEngine = async (eventEmitter = new EventEmitter(), preroll: Preroll = NO_AD) => {
  const receiver = createFakeCaster()
  const heard: [EventType, unknown][] = []
  for (const e of [...Object.values(PLAYER), CONTROLS.CLOSE]) {
    eventEmitter.on({ callback: ({ data, type }) => heard.push([type, data]), e })
  }
  const props = { ...createEngineProps(eventEmitter), getPrerollAd: () => preroll }
  const engine = new CastEngine(props, receiver.caster)
  const end = engine.begin()
  await new Promise(setImmediate)
  return { ...receiver, end, engine, heard }
}

/**
 * The 12 seconds come back as `startPositionInSeconds` unless the user seeks.
 */
const requestOf = (mcpID: string | undefined) => ({
  authToken: { accessToken: 'secret', refreshToken: 'longer secret' },
  currentVideo: { mcpID, seriesTitle: 'Inside the game', startFromInSec: 12, subType: 'Story' },
  currentVideoIndex: 0,
  playlist: [{ mcpID }],
})

test('a video plays on the receiver, and the app follows its progress', async () => {
  const { caster, end, engine, heard, tellMedia } = await openEngine()
  expect(heard).toContainEqual([PLAYER.CHROMECAST_CONNECTED, { friendlyName: 'Living room' }])
  await engine.load(requestOf('story'))
  expect(caster.smartPlay).toHaveBeenCalledWith(
    expect.objectContaining({
      customProperties: expect.objectContaining({
        accessToken: 'secret',
        adsInfo: { config: { isActive: false }, disableAds: true },
        playlistContentIds: [],
      }),
      guid: 'story',
      startPositionInSeconds: 12,
      title: 'Inside the game',
    }),
  )
  // Drops the events of connecting and loading, so that the list below holds only what the three
  // reports cause.
  heard.length = 0
  // Has the wrong id and must be ignored; otherwise its 9 seconds would show up as the current
  // time.
  tellMedia(statusOf('Playing', { guid: 'another', streamPosition: 9000 }))
  // 1001 milliseconds are rounded up, hence the `currentTime` of 2.
  tellMedia(statusOf('Playing', { guid: 'story', streamPosition: 1001 }))
  // The player isn't inline, so a stop closes it instead of pausing it.
  tellMedia(statusOf('Stopped', { guid: 'story' }))
  const times = { currentTime: 2, duration: 60, live: false, vod: true }
  expect(heard).toEqual([
    [PLAYER.LOADED_META_DATA, expect.anything()],
    [PLAYER.LOADED_DATA, expect.objectContaining(times)],
    [PLAYER.STARTED, { isAd: false }],
    [CONTROLS.CLOSE, undefined],
  ])
  // The engine emits this event at once, without waiting for the receiver, so it is already the
  // last one.
  end()
  expect(heard.at(-1)).toEqual([PLAYER.CHROMECAST_UNAVAILABLE, undefined])
})

test('a video doesn’t take over the time of the one that the receiver still plays', async () => {
  const { engine, heard, tellMedia } = await openEngine()
  const track = { identifier: '1', languageCode: 'en' }
  // The position and the caption track would both be worth an event if the engine followed this
  // video.
  const earlier = { availableTracks: [track], guid: 'earlier', streamPosition: 9000 }
  heard.length = 0
  // Sent twice, because a first report that was wrongly kept might only show when the next one is
  // compared with it.
  for (const _report of [1, 2]) tellMedia(statusOf('Playing', earlier))
  expect(heard).toEqual([])
  await engine.load(requestOf('film'))
  tellMedia(statusOf('Playing', { guid: 'film' }))
  const times = expect.objectContaining({ currentTime: 0 })
  expect(heard).toContainEqual([PLAYER.LOADED_DATA, times])
})

test('a video on a television closes when its user signs out', async () => {
  const { engine, heard } = await openEngine()
  await engine.load(requestOf('film'))
  // This signal doesn't come from the receiver, so no status report is needed to close the video.
  casting.userChanges.tell()
  expect(heard.at(-1)).toEqual([CONTROLS.CLOSE, undefined])
})

test('a seek before the receiver has the video decides where it starts', async () => {
  const { caster, engine } = await openEngine()
  // Not awaited yet: `load` has cleared the earlier sought time but hasn't called `smartPlay`. The
  // seek falls between the two and replaces the 12 seconds of the request.
  const loaded = engine.load(requestOf('film'))
  engine.seek(400)
  await loaded
  expect(caster.smartPlay).toHaveBeenCalledWith(
    expect.objectContaining({ guid: 'film', startPositionInSeconds: 400 }),
  )
})

test.each([
  ['plays', ['Playing', 'Stopped']],
  ['is still loading', ['Stopped']],
] as const)(
  'if the receiver is stopped while a video %s, an inline player pauses and can start again',
  async (_name, states) => {
    // This player listens to the same emitter, so its `loading` shows whether the buffering that
    // `load` announced has been ended again.
    const { playback } = await openFakePlayer({ casting: true })
    const { caster, engine, heard, tellMedia } = await openEngine(playback.eventEmitter)
    engine.props = { ...engine.props, isInline: true }
    await engine.load(requestOf('channel'))
    // In the second case no "Playing" comes first: the stop arrives while the engine's status is
    // still "Loading".
    for (const state of states) tellMedia(statusOf(state, { guid: 'channel' }))
    expect(heard.at(-1)).toEqual([PLAYER.PAUSED, undefined])
    expect(playback.state.loading).toBe(false)
    engine.resume()
    // `resume` returns before its new load is done, so the call of `smartPlay` needs a turn of the
    // event loop.
    await new Promise(setImmediate)
    expect(caster.smartPlay).toHaveBeenCalledTimes(2)
  },
)

test('a video that is already playing isn’t started again, unless it has no id', async () => {
  const { caster, engine } = await openEngine()
  // The second "clip" is skipped, since the first is still loading. Videos without an id can't be
  // recognised, so both are sent: 1 + 2 = 3 calls.
  for (const id of ['clip', 'clip', undefined, undefined]) await engine.load(requestOf(id))
  expect(caster.smartPlay).toHaveBeenCalledTimes(3)
})

/** Whether the app offers to reload the video after its last event. */
const offersReload = (heard: readonly [EventType, unknown][]) => {
  // With no events at all, `type` is undefined and the expectation fails, rather than the
  // destructuring.
  const [type, data] = heard.at(-1) ?? []
  expect(type).toBe(PLAYER.ERROR)
  return mayReloadHelp(recordAt(data, 'errorMessage'))
}

test('a video can be reloaded after the receiver hasn’t answered', async () => {
  const { caster, engine, heard } = await openEngine()
  // Only the first call is rejected. The engine then counts the video as failed, so the same id is
  // sent again instead of being skipped as already playing.
  caster.smartPlay.mockRejectedValueOnce(new Error('No answer'))
  await engine.load(requestOf('clip'))
  expect(offersReload(heard)).toBe(true)
  await engine.load(requestOf('clip'))
  expect(caster.smartPlay).toHaveBeenCalledTimes(2)
})

// The engine passes the receiver's code on unchanged, and the reload is offered only for the lost
// connection.
test.each([
  ['the receiver has lost its connection', MEDIA_ERRORS.network, true],
  ['its file is missing', MEDIA_ERRORS.missing, false],
  ['the receiver doesn’t know its format', MEDIA_ERRORS.source, false],
  ['of something unknown', undefined, false],
])('a video that fails because %s can be reloaded: %s', async (_name, errorCode, canReload) => {
  const { engine, heard, tellMedia } = await openEngine()
  await engine.load(requestOf('clip'))
  tellMedia(statusOf('Error', { errorCode, guid: 'clip' }))
  expect(offersReload(heard)).toBe(canReload)
})

test('every second video on a television begins with an ad', async () => {
  // The count of watched videos lives outside the engine, and the loads of other tests add to it.
  // Without a reset, the rhythm of ads could start anywhere.
  await resetVideosWatched()
  const { playback } = await openFakePlayer({ casting: true })
  const preroll = { config: { adTagUrl: 'https://ads.test' }, frequency: 2 }
  const { caster, engine, tellMedia } = await openEngine(playback.eventEmitter, preroll)
  const ads: unknown[] = []
  for (const guid of ['one', 'two', 'three', 'four']) {
    await engine.load(requestOf(guid))
    const [video] = caster.smartPlay.mock.lastCall ?? []
    // The engine writes its decision into the config that it sends, so the test reads it from the
    // last call.
    const { isActive } = recordAt(video, 'customProperties', 'adsInfo', 'config')
    ads.push(isActive)
    // A video with an ad is counted when the ad ends, not when it is loaded, so the ad has to be
    // seen running before the video plays.
    if (isActive) tellMedia(statusOf('Paused', { guid, isAdPlaying: true }))
    for (const state of ['Playing', 'Ended'] as const) tellMedia(statusOf(state, { guid }))
    // The engine doesn't wait until a watched video has been counted; this gives the count time to
    // settle before the next decision.
    await new Promise(setImmediate)
  }
  expect(ads).toEqual([true, false, true, false])
})
