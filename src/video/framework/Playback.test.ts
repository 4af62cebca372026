/*
 * Tests a whole `Playback` with a fake engine and host: events go in through its emitter, and the
 * calls to the fakes and the resulting state are checked. Most tests first load a video with
 * `request(index)`, where index 2 is the last of the playlist. Loading the same index again stands
 * for a reload or a change of screen, because `load` recognizes a video by its title.
 */
import { AppState } from 'react-native'
import { openFakePlayer } from '@/testing/video/fakePlayer'
import { EVENTS } from './events'

const { CONTROLS, PLAYER } = EVENTS

test('the player notices an engine that was ready before it listened, but only once', async () => {
  const { host, playback } = await openFakePlayer()
  expect(playback.state.ready).toBe(true)
  expect(host.ready).toHaveBeenCalledTimes(1)

  // The screen was hidden and comes back with the same video.
  playback.end()
  // `ready` is still true in the state, so `begin` registers without replaying the saved event,
  // and the host isn't told again.
  await playback.begin()
  expect(host.ready).toHaveBeenCalledTimes(1)
})

test.each([
  ['into the middle goes there', 120, 40, 40],
  ['before the start goes to the start', 120, -5, 0],
  ['after the end goes to the last second', 120, 500, 119],
  ['is not limited while the length is unknown', undefined, 40, 40],
])('a seek %s', async (_where, durationSecs, wanted, reached) => {
  // `load` turns a missing length into 0, which `seek` takes as unknown. With 120 seconds the
  // limit is 119, so 500 becomes 119 and -5 becomes 0.
  const { engine, playback, request } = await openFakePlayer()
  const { currentVideo, ...rest } = request(0)
  playback.load({ ...rest, currentVideo: { ...currentVideo, durationSecs } })
  playback.eventEmitter.emit({
    data: { destination: wanted, target: 'scrubber' },
    type: CONTROLS.SEEK,
  })
  expect(engine.seek).toHaveBeenCalledWith(reached)
  expect(playback.state.currentTime).toBe(reached)
})

test.each([
  ['plays the next video after the first', { index: 0 }, { loads: 1 }],
  ['closes after the last one', { index: 2 }, { closes: 1 }],
  ['stays open when its host says so', { index: 2, onPlaylistFinished: () => false }, {}],
  ['starts again in a loop', { index: 2, loop: true }, { loads: 0 }],
])(
  'a player %s',
  async (_name, { index, ...settings }, {
    closes = 0,
    loads,
  }: {
    closes?: number
    loads?: number
  }) => {
    const { host, playback, request } = await openFakePlayer(settings)
    playback.load(request(index))
    playback.eventEmitter.emit({ type: PLAYER.ENDED })
    expect(host.close).toHaveBeenCalledTimes(closes)
    // Without `loads`, the host must not be asked for any video. In a loop, the index after 2 is
    // past the end, so it goes back to 0.
    expect(host.load.mock.calls).toEqual(
      loads === undefined ? [] : [[{ currentVideoIndex: loads }]],
    )
  },
)

test('after an error the video reloads three times with growing pauses; the fourth error is shown', async () => {
  jest.useFakeTimers()
  // Fixes the random part of each pause at 500 ms. With 0, 1 and 2 earlier retries, the pauses are
  // 0 + 500, 1000 + 500 and 2000 + 500 ms.
  jest.spyOn(Math, 'random').mockReturnValue(0.5)
  const { host, playback, request } = await openFakePlayer()
  playback.load(request(0))
  const fail = () =>
    playback.eventEmitter.emit({
      data: { errorMessage: { message: 'No line' }, toRetry: true },
      type: PLAYER.ERROR,
    })
  for (const wait of [500, 1500, 2500]) {
    fail()
    // One millisecond before the end of the pause nothing may have happened yet; the next one must
    // bring exactly one reload.
    jest.advanceTimersByTime(wait - 1)
    const before = host.replay.mock.calls.length
    jest.advanceTimersByTime(1)
    expect(host.replay.mock.calls.length).toBe(before + 1)
    // The same title keeps the count of retries. Without this, each error would count as the
    // first.
    playback.load(request(0))
  }
  fail()
  expect(host.onError).toHaveBeenCalledWith({ errorMessage: { message: 'No line' } })

  // Another video has three reloads of its own, and a pending reload of the old one is dropped.
  playback.load(request(1))
  fail()
  expect(host.onError).toHaveBeenCalledTimes(1)
  playback.load(request(2))
  // Loading the third video has cleared the timer of the second, so running all timers adds no
  // reload to the first three.
  jest.runAllTimers()
  expect(host.replay).toHaveBeenCalledTimes(3)

  // On a hidden screen, the reload waits until the screen is visible again.
  fail()
  // `end` stops the timer but keeps its handle. That is how `begin` knows that a reload is due,
  // and it reloads at once instead of waiting again.
  playback.end()
  jest.runAllTimers()
  expect(host.replay).toHaveBeenCalledTimes(3)
  await playback.begin()
  expect(host.replay).toHaveBeenCalledTimes(4)
  jest.useRealTimers()
})

/** Returns a function that sends the app to the background or back. */
const leadApp = () => {
  // Call this before opening the player, because the player registers for app changes in `begin`.
  // Removing a listener does nothing here.
  const listeners: ((state: 'active' | 'background') => void)[] = []
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.push(listener)
    return { remove: jest.fn() }
  })
  return (state: 'active' | 'background') => {
    for (const listener of listeners) listener(state)
  }
}

test('after a return to the app, the video plays only if it was playing before', async () => {
  const moveTo = leadApp()
  const { engine, playback, request } = await openFakePlayer()
  playback.load(request(0))
  playback.eventEmitter.emit({ data: { isAd: false }, type: PLAYER.STARTED })
  moveTo('background')
  moveTo('active')
  expect(engine.resume).toHaveBeenCalledTimes(1)

  playback.eventEmitter.emit({ type: CONTROLS.PAUSE })
  moveTo('background')
  moveTo('active')
  // Still the one call from the first return: the user's pause outlasts the trip to the
  // background.
  expect(engine.resume).toHaveBeenCalledTimes(1)
  expect(playback.state.playing).toBe(false)
})

test('a full-screen video fills the screen again after picture-in-picture', async () => {
  const moveTo = leadApp()
  const { host, nowPlayingStore, playback, request } = await openFakePlayer()
  const windows: boolean[] = []
  playback.eventEmitter.on({
    callback: ({ data }) => windows.push(data.pipState),
    e: CONTROLS.PIP_SWITCH,
  })
  playback.load(request(0))
  // `setFullscreen` does nothing unless the app state is "active".
  moveTo('active')
  playback.setFullscreen(true)
  moveTo('background')
  nowPlayingStore.updateVideoState({ isPiPEnabled: true })
  expect([playback.state.playing, playback.state.controlsVisible]).toEqual([true, false])
  nowPlayingStore.updateVideoState({ isPiPEnabled: false })
  moveTo('active')
  expect(windows).toEqual([true, false])
  // The first call is the user's, the second comes from the return to the app.
  expect(host.setFullscreen.mock.calls).toEqual([[true], [true]])
})

test.each([
  ['closes when the user returns', [], { closes: 1, endOfPlaylist: true, started: false }],
  [
    'stays open if the user has played it again there',
    [PLAYER.RESUMED, PLAYER.PAUSED],
    { closes: 0, endOfPlaylist: false, started: true },
  ],
] as const)('a film that ends in picture-in-picture %s', async (_name, presses, outcome) => {
  // `closes` counts calls to the host; the rest is compared with the player's state.
  const { closes, ...state } = outcome
  const { host, nowPlayingStore, playback, request } = await openFakePlayer()
  playback.load(request(2))
  playback.eventEmitter.emit({ data: { isAd: false }, type: PLAYER.STARTED })
  nowPlayingStore.updateVideoState({ isPiPEnabled: true })
  playback.eventEmitter.emit({ type: PLAYER.ENDED })
  // The playlist is over, but closing has to wait for the end of picture-in-picture.
  expect(host.close).not.toHaveBeenCalled()
  for (const type of presses) playback.eventEmitter.emit({ type })
  nowPlayingStore.updateVideoState({ isPiPEnabled: false })
  expect(host.close).toHaveBeenCalledTimes(closes)
  // These decide whether the poster and "Replay" cover the picture.
  expect(playback.state).toMatchObject(state)
})

test('a video continues at the same position when it moves to a television', async () => {
  const { engine, nowPlayingStore, playback, request } = await openFakePlayer()
  playback.load(request(0))
  playback.eventEmitter.emit({ data: { currentTime: 33 }, type: PLAYER.PLAYHEAD })
  // The stream on the television doesn't have this ad.
  playback.change({ midrollSlots: [{ duration: 10, start: 5 }] })
  nowPlayingStore.updateVideoState({ casting: true })
  playback.load(request(0))
  expect(engine.load.mock.lastCall?.[0].currentVideo.startFromInSec).toBe(23)
  playback.load(request(1))
  // Another title is a new video, so it gets no position from the last one.
  expect(engine.load.mock.lastCall?.[0].currentVideo.startFromInSec).toBeUndefined()
})

test.each([
  ['paused on the television stays paused on this device', PLAYER.PAUSED, 1],
  ['playing on the television keeps playing on this device', PLAYER.RESUMED, 0],
])('a video %s', async (_name, last, pauses) => {
  const { engine, nowPlayingStore, playback, request } = await openFakePlayer()
  // Casting must be on before the first load, which records the screen. The second load compares
  // with that record to notice the return.
  nowPlayingStore.updateVideoState({ casting: true })
  playback.load(request(0))
  playback.eventEmitter.emit({ data: { isAd: false }, type: PLAYER.STARTED })
  playback.eventEmitter.emit({ type: last })
  // Only pauses caused by the return count.
  engine.pause.mockClear()
  nowPlayingStore.updateVideoState({ casting: false })
  playback.load(request(0))
  expect(engine.pause).toHaveBeenCalledTimes(pauses)
})

test('the speed of an ad doesn’t replace the speed that the user chose', async () => {
  const { engine, playback, request } = await openFakePlayer()
  const tellRate = (playbackRate: number) =>
    playback.eventEmitter.emit({ data: { playbackRate }, type: PLAYER.RATE_CHANGE })
  playback.load(request(0))
  playback.eventEmitter.emit({ data: 1.5, type: CONTROLS.SET_PLAYBACK_RATE })
  playback.change({ adShowing: true })
  // The engine reports the normal speed of the ad, which must not be stored as the user's choice.
  tellRate(1)
  playback.change({ adShowing: false })
  expect(playback.state.playbackRate).toBe(1.5)
  expect(engine.setPlaybackRate).toHaveBeenCalledWith(1.5)
})

test('a new player plays at normal speed, but keeps the volume of the last one', async () => {
  const { controlsStore } = (await openFakePlayer()).playback
  await Promise.all([controlsStore.setPlaybackRate(1.25), controlsStore.setVolume(0.5)])
  const { playback } = await openFakePlayer()
  // On opening, a player stores its own speed of 1 before it reads the saved values, so 1.25 is
  // overwritten. Its host sets no volume, so 0.5 is still there to read.
  expect(playback.state).toMatchObject({ playbackRate: 1, volume: 0.5 })
})
