/*
 * Runs a real `PlayerShell` and `Playback` against a fake engine, with the play service,
 * connection, app state and device orientation under the tests' control. `open` creates the shell,
 * and `build` creates a player for it. In an error state the shell's `load` merely clears the
 * error, so a test has to call `build` again before the engine gets a video. `settle` gives the
 * searches time to end before a test looks at the shell's state or at what `loaded` lists.
 */
import { onConnectionChange } from '@/platform/network/connectivity'
import { httpRequest } from '@/platform/network/http'
import { isAppInFront } from '@/platform/system/appState'
import { onDeviceOrientationChange } from '@/platform/system/deviceOrientation'
import { lockOrientation } from '@/platform/system/orientation'
import { MEDIA_ERRORS } from '@/platform/video/media'
import { answering } from '@/testing/video/fakeAnswers'
import { createFakeEngine } from '@/testing/video/fakePlayer'
import { EVENTS } from '../framework/events'
import { Playback } from '../framework/Playback'
import { heroes } from '../hero/heroes'
import { NowPlayingStoreInstance } from '../nowPlaying/NowPlayingStore'
import { PlayToken } from '../services/PlayToken'
import { UserHistory } from '../services/UserHistory'
import type { VideoItem } from '../videoItem'
import { PlayerShell } from './PlayerShell'

/**
 * Tests choose the answer: an `accessUrl` reaches the engine, while an `errorCode` or a rejection
 * makes the video fail.
 */
const getAsset = jest.spyOn(PlayToken, 'getAsset')
// Keeps the real module except for the subscription. A test takes the listener from the mock's
// last call and calls it as if the phone had been turned; the inner function is the unsubscriber
// that the shell calls at its end.
jest.mock('@/platform/system/deviceOrientation', () => ({
  ...jest.requireActual('@/platform/system/deviceOrientation'),
  onDeviceOrientationChange: jest.fn(() => () => undefined),
}))
jest.mock('@/platform/system/orientation')
jest.mock('@/platform/system/appState', () => ({
  ...jest.requireActual('@/platform/system/appState'),
  currentAppState: () => 'active',
  isAppInFront: jest.fn(() => true),
}))
jest.mock('@/platform/network/connectivity', () => ({
  onConnectionChange: jest.fn(() => () => undefined),
}))
jest.mock('@/config/QORAPIConfig', () => ({
  QORAPIConfig: {
    getAuthToken: async () => ({ accessToken: 'token', uid: 'robin' }),
    onUpdated: () => undefined,
  },
}))

/**
 * Neither video has a `url`, so both have to be looked up through `getAsset`.
 */
const PLAYLIST: readonly VideoItem[] = [{ mcpID: 'kick' }, { mcpID: 'catch' }]

const HERO = {
  children: null,
  dockable: true,
  label: 'Video player',
  onDismiss: () => undefined,
  onFailed: () => undefined,
}

type Asset = Awaited<ReturnType<typeof PlayToken.getAsset>>

/** A player, and a fake engine that records what it loads. */
const open = async (playlist = PLAYLIST) => {
  const engine = createFakeEngine()
  const nowPlayingStore = new NowPlayingStoreInstance()
  const shell = new PlayerShell({
    analytics: {},
    currentVideoIndex: 0,
    nowPlayingStore,
    playerInstanceId: 'one',
    playlist,
  })
  // Creates another `Playback` on the same shell and engine, as is needed after an error.
  const build = async () => {
    const playback = new Playback({ ...shell.host, loop: true, nowPlayingStore })
    playback.attachEngine(engine)
    // Attaching comes before the ready event, because the shell passes on a failed player's speed
    // only to a player that isn't ready yet.
    shell.attach(playback)
    playback.eventEmitter.emitAndSave({
      data: { frameworkType: 'player' },
      type: EVENTS.COMPONENT.COMPONENT_READY,
    })
    await playback.begin()
    return playback
  }
  // Pairs of address and start time in the order of the calls. The players of one `open` share the
  // engine, so loads from before an error stay in the list.
  const loaded = () =>
    engine.load.mock.calls.map(([{ currentVideo }]) => [
      currentVideo.url,
      currentVideo.startFromInSec,
    ])
  return { build, engine, loaded, shell }
}

/**
 * A real wait, as the searches go through several promises in turn.
 */
const settle = () => new Promise((end) => setTimeout(end, 80))

test('the last chosen video plays, even if an earlier one is found later', async () => {
  const answers: ((asset: Asset) => void)[] = []
  getAsset.mockImplementation(() => new Promise((resolve) => answers.push(resolve)))
  const { build, loaded, shell } = await open()
  await build()
  await settle()
  shell.host.load({ currentVideoIndex: 1 })
  await settle()
  // `answers` follows the order of the requests, so index 1 belongs to `catch`. It is answered
  // first, and the late answer for `kick` must not replace it.
  answers[1]?.({ accessUrl: '/catch.webm' })
  answers[0]?.({ accessUrl: '/kick.webm' })
  await settle()
  expect(loaded()).toEqual([['/catch.webm', undefined]])
})

test('a skip starts from the video that is still loading', async () => {
  const answers: ((asset: Asset) => void)[] = []
  getAsset.mockImplementation(() => new Promise((resolve) => answers.push(resolve)))
  const { build } = await open([...PLAYLIST, { mcpID: 'run' }])
  const playback = await build()
  await settle()
  answers[0]?.({ accessUrl: '/kick.webm' })
  await settle()
  // The first skip goes from index 0 to 1, whose request stays open. The second has to count from
  // 1 and reach `run` at 2; counted from the playing `kick`, it would ask for `catch` twice.
  playback.skip(true)
  playback.skip(true)
  await settle()
  expect(getAsset.mock.lastCall?.[0].video.mcpID).toBe('run')
})

test('after an error, a video can be reloaded once and continues where it stopped, at the same speed', async () => {
  getAsset.mockImplementation(async ({ video }) => ({ accessUrl: `/${video.mcpID}.webm` }))
  const { build, loaded, shell } = await open()
  const breakOff = (playback: Playback) =>
    playback.eventEmitter.emit({
      data: { errorMessage: { errorCode: '6000' } },
      type: EVENTS.PLAYER.ERROR,
    })
  const first = await build()
  await settle()
  first.eventEmitter.emit({ data: { currentTime: 47 }, type: EVENTS.PLAYER.PLAYHEAD })
  await first.controlsStore.setPlaybackRate(1.5)
  breakOff(first)
  expect([shell.state.isErrorState, shell.reloads.canReload]).toEqual([true, true])

  shell.reloads.reload()
  const second = await build()
  await settle()
  // `fail` saved the speed of the first player, and `attach` gave it to the second.
  expect(second.state.playbackRate).toBe(1.5)
  expect(loaded()).toEqual([
    ['/kick.webm', undefined],
    ['/kick.webm', 47],
  ])
  // The second player never reported a time. `follow` calls `reloads.forget` only when the time
  // changes, so the one reload remains used up.
  breakOff(second)
  expect([shell.state.isErrorState, shell.reloads.canReload]).toEqual([true, false])

  // The second error came before the video could play.
  shell.replay(true)
  await build()
  await settle()
  // The shell forgets the saved time once a player gets past 0, which the second one didn't, so
  // the 47 seconds outlast two failures.
  expect(loaded().at(-1)).toEqual(['/kick.webm', 47])
})

test('without a connection, a video can be reloaded again and again, and it continues once the connection is back', async () => {
  getAsset.mockRejectedValue(new Error('Offline'))
  const { build, loaded, shell } = await open()
  const end = shell.begin()
  // `shell.begin` registers the listener, so it has to run before this looks for the last one.
  const tellConnection = (isConnected: boolean) =>
    jest.mocked(onConnectionChange).mock.lastCall?.[0]({ isConnected, type: 'wifi' })
  tellConnection(false)
  await build()
  await settle()
  // Two rounds, because a single reload would be allowed with a connection as well.
  for (const _press of [1, 2]) {
    shell.reloads.reload()
    await build()
    await settle()
    expect([shell.state.isErrorState, shell.reloads.canReload]).toEqual([true, true])
  }
  getAsset.mockResolvedValue({ accessUrl: '/kick.webm' })
  tellConnection(true)
  await build()
  await settle()
  // The rejected searches never reached the engine, and the returning connection reloads without a
  // press, so there is exactly one load.
  expect(loaded()).toEqual([['/kick.webm', undefined]])
  end()
})

test('a failed video starts again by itself, unless it was paused, its app is in the background or it can’t be played', async () => {
  getAsset.mockResolvedValue({ accessUrl: '/kick.webm' })
  // The third row is the plain case that goes on. The first two differ from it by a pause and by
  // an app in the background, the last two by the error code.
  for (const [errorCode, playing, front, goesOn] of [
    [MEDIA_ERRORS.network, false, true, false],
    [MEDIA_ERRORS.network, true, false, false],
    [MEDIA_ERRORS.network, true, true, true],
    [MEDIA_ERRORS.missing, true, true, true],
    [MEDIA_ERRORS.source, true, true, false],
  ] as const) {
    jest.mocked(isAppInFront).mockReturnValue(front)
    const { build, shell } = await open()
    const end = shell.begin()
    const tellConnection = jest.mocked(onConnectionChange).mock.lastCall?.[0]
    const playback = await build()
    await settle()
    // `fail` takes a video for paused if it has started and isn't playing, so `started` has to be
    // set for the first row to mean a pause.
    playback.change({ playing, started: true })
    tellConnection?.({ isConnected: false, type: 'none' })
    // Reported while the connection is gone, so that `isBroken` doesn't blame the video, and the
    // connection's return can then start the reload.
    shell.report({ errorCode })
    tellConnection?.({ isConnected: true, type: 'wifi' })
    // Going on clears the error at once, so this needs neither `settle` nor a new player.
    expect(shell.state.isErrorState).toBe(!goesOn)
    end()
  }
})

test('a paused film stays paused after a lost connection if its manifest names another address', async () => {
  // The engine gets the address from the manifest's `Location`, not the playlist's. The film must
  // still count as the wanted one, or `wasPaused` would be false and the film would start by
  // itself.
  const url = 'https://films.test/kick.mpd'
  const found = 'https://films.test/today/kick.mpd'
  jest
    .mocked(httpRequest)
    .mockImplementation(answering({ [url]: `<MPD><Location>${found}</Location></MPD>` }))
  const { build, loaded, shell } = await open([{ url }])
  const end = shell.begin()
  const tellConnection = jest.mocked(onConnectionChange).mock.lastCall?.[0]
  const playback = await build()
  await settle()
  playback.change({ currentTime: 47, playing: false, started: true })
  tellConnection?.({ isConnected: false, type: 'none' })
  shell.report({ errorCode: MEDIA_ERRORS.network })
  tellConnection?.({ isConnected: true, type: 'wifi' })
  expect(shell.state.isErrorState).toBe(true)

  // The user can still reload by hand, which continues at 47 seconds.
  shell.reloads.reload()
  await build()
  await settle()
  expect(loaded()).toEqual([
    [found, undefined],
    [found, 47],
  ])
  end()
})

test('a video that was chosen without a connection starts once it is back', async () => {
  getAsset.mockResolvedValue({ accessUrl: '/kick.webm' })
  const { build, loaded, shell } = await open()
  const end = shell.begin()
  const tellConnection = jest.mocked(onConnectionChange).mock.lastCall?.[0]
  const playback = await build()
  await settle()
  playback.change({ playing: true, started: true })
  getAsset.mockRejectedValue(new Error('Offline'))
  tellConnection?.({ isConnected: false, type: 'none' })
  // This pauses the video before.
  shell.host.load({ currentVideoIndex: 1 })
  // The old player has now started and isn't playing, which looks like a pause by the user. `fail`
  // also checks `hasWantedVideo`, so that the old video's pause doesn't hold back the new one.
  playback.eventEmitter.emit({ type: EVENTS.PLAYER.PAUSED })
  await settle()
  expect(shell.state.isErrorState).toBe(true)

  getAsset.mockResolvedValue({ accessUrl: '/catch.webm' })
  tellConnection?.({ isConnected: true, type: 'wifi' })
  await build()
  await settle()
  expect(loaded().at(-1)).toEqual(['/catch.webm', undefined])
  end()
})

test('a video for customers ends when the user leaves their TV provider, others play on', async () => {
  const { build, engine, shell } = await open()
  const change = async (hasProvider: boolean) => {
    shell.update({ ...shell.props, hasProvider })
    await settle()
  }
  getAsset.mockResolvedValue({ accessUrl: '/kick.webm' })
  await build()
  // Only the step from `true` to `false` makes the shell confirm the video, so the provider has to
  // be there first.
  await change(true)
  await change(false)
  // The stream was confirmed without being loaded again, so the count stays at 1.
  expect([shell.state.isErrorState, engine.load.mock.calls.length]).toEqual([false, 1])

  await change(true)
  // Set while the provider is present, so that the next loss gets the refusal.
  getAsset.mockResolvedValue({ errorCode: 403 })
  await change(false)
  expect(shell.state.isErrorState).toBe(true)
})

test('a long film starts at once, and then jumps to where the user left it', async () => {
  getAsset.mockImplementation(async ({ video }) => ({ accessUrl: `/${video.mcpID}.webm` }))
  const answers: ((history: unknown) => void)[] = []
  jest
    .spyOn(UserHistory, 'getHistory')
    .mockImplementation(() => new Promise((resolve) => answers.push(resolve)))
  const { build, engine, loaded, shell } = await open([
    { durationSecs: 1200, mcpID: 'replay', subType: 'Full Game Replay' },
  ])
  await build()
  await settle()
  // The history hasn't answered yet, and the film has been loaded without a start time.
  expect(loaded()).toEqual([['/replay.webm', undefined]])
  answers[0]?.([{ id: 'replay', time: 600 }])
  await settle()
  expect(engine.seek.mock.calls).toEqual([[600]])

  // A film that the user plays again doesn't ask the history for a time.
  shell.replay()
  await settle()
  expect(answers.length).toBe(1)
})

test('a video that can’t be played is skipped, unless the user chose it', async () => {
  getAsset.mockImplementation(async ({ video }) =>
    video.mcpID === 'catch' ? { errorCode: 404 } : { accessUrl: `/${video.mcpID}.webm` },
  )
  const { build, loaded, shell } = await open()
  const playback = await build()
  await settle()
  playback.eventEmitter.emit({ type: EVENTS.PLAYER.ENDED })
  await settle()
  // The two loads are both `kick`: after it ends, `catch` is refused and skipped, and the playlist
  // wraps around to the first video.
  expect([shell.state.isErrorState, loaded().length]).toEqual([false, 2])

  // If the user chose it, they see the error and can skip it.
  shell.host.load({ currentVideoIndex: 1 })
  await settle()
  // `catch` is the last video, but there is one to skip to because `loop` counts as true when
  // unset.
  expect([shell.state.isErrorState, shell.canSkip(true)]).toEqual([true, true])
  shell.skip(true)
  await build()
  await settle()
  expect(loaded().at(-1)).toEqual(['/kick.webm', undefined])
})

test.each([
  ['plays and is then lost', true],
  ['never starts', false],
])(
  'a docked film that the user chose and that %s stays, and can be reloaded',
  async (_name, started) => {
    getAsset.mockImplementation(async ({ video }) => ({ accessUrl: `/${video.mcpID}.webm` }))
    const { build, loaded, shell } = await open()
    const playback = await build()
    await settle()
    // `heroes` is shared by the whole file, so each case shows its own owner and closes it at the
    // end.
    heroes.show({ ...HERO, owner: `film ${started}` })
    heroes.dock()
    // A docked video that never started counts as broken even if a reload may help. It stays
    // because `hasMovedOn` is false: the user chose it.
    playback.change({ started })
    playback.eventEmitter.emit({
      data: { errorMessage: { errorCode: '6000' } },
      type: EVENTS.PLAYER.ERROR,
    })
    await settle()
    expect([shell.state.isErrorState, shell.reloads.canReload]).toEqual([true, true])
    expect(loaded()).toEqual([['/kick.webm', undefined]])
    heroes.close()
  },
)

test('the next show of a channel keeps the open stream, even if paused', async () => {
  getAsset.mockResolvedValue({ accessUrl: '/channel.m3u8' })
  // The shows differ in `mcpID` and title but share the `externalId`, and so the stream.
  const show = (title: string) => [{ externalId: 'channel', mcpID: title, title }]
  const { build, engine, loaded, shell } = await open(show('Morning'))
  const playback = await build()
  await settle()
  playback.change({ playing: true })
  playback.pause()
  shell.update({ ...shell.props, playlist: show('Evening') })
  await settle()
  expect(loaded()).toEqual([['/channel.m3u8', undefined]])
  // The new show must not undo the user's pause.
  expect(engine.resume).not.toHaveBeenCalled()
  expect(playback.state).toMatchObject({ currentVideo: { title: 'Evening' }, playing: false })
  // Another `externalId` means another stream, which has to be loaded.
  shell.update({ ...shell.props, playlist: [{ externalId: 'game' }] })
  await settle()
  expect(loaded().length).toBe(2)
})

test('a playlist in which no video can be played ends with an error', async () => {
  getAsset.mockResolvedValue({ errorCode: 404 })
  const { build, shell } = await open()
  await build()
  // Marks the next load as the player's own move. It has to come right before that load, which
  // resets the mark.
  shell.host.setAutoPlayNext()
  shell.host.load({ currentVideoIndex: 1 })
  await settle()
  // `passedOver` ends the round: with two videos it rises to 1 and then 2, and the third failure
  // is shown. Without that limit, a looping playlist would go on skipping.
  expect(shell.state.isErrorState).toBe(true)
})

test('a docked player obeys commands to seek, mute and close', async () => {
  getAsset.mockResolvedValue({ accessUrl: '/kick.webm' })
  const { build, engine, shell } = await open()
  const { nowPlayingStore } = shell.props
  const onClose = jest.fn()
  shell.update({ ...shell.props, onClose })
  // Leaves the value of an earlier player in the store, for `ready` to replace.
  nowPlayingStore.updateVideoState({ muted: true })
  // Puts the listener for dock commands into the store, which it does only for a player that isn't
  // `inline`.
  const end = shell.begin()
  const playback = await build()
  await settle()
  const { muted, onDockedScreenListener: ask } = nowPlayingStore.getVideoState()
  // The new player has replaced the `true` that the last one left in the store.
  expect(muted).toBe(false)
  playback.change({ currentTime: 30, duration: 120 })
  ask?.('seekBy', { distance: 10 })
  ask?.('mute')
  ask?.('close')
  // From 30 seconds, a distance of 10 leads to 40, well within the duration of 120.
  expect(engine.seek).toHaveBeenLastCalledWith(40)
  expect(engine.mute).toHaveBeenCalledTimes(1)
  expect(onClose).toHaveBeenCalledTimes(1)
  end()
})

test('a video fills the screen while the phone is held sideways, on either side', async () => {
  getAsset.mockResolvedValue({ accessUrl: '/kick.webm' })
  const { build, shell } = await open()
  shell.update({ ...shell.props, isTabletIsPortrait: true })
  const end = shell.begin()
  await build()
  await settle()
  for (const way of ['LANDSCAPE-LEFT', 'LANDSCAPE-RIGHT', 'PORTRAIT'] as const) {
    jest.mocked(onDeviceOrientationChange).mock.lastCall?.[0](way)
    await settle()
  }
  const locks = jest.mocked(lockOrientation).mock.calls.flat()
  // One lock for each turn, in order, with the side kept, so the picture is upright whichever way
  // the phone is held.
  expect(locks).toEqual(['landscapeLeft', 'landscapeRight', 'portrait'])
  end()
})

test('a player leaves full screen when it fails or closes, and returns to it with the same video', async () => {
  getAsset.mockResolvedValue({ accessUrl: '/kick.webm' })
  const { build, shell } = await open()
  const isFull = () => shell.props.nowPlayingStore.getVideoState().fullscreen
  const end = shell.begin()
  const playback = await build()
  playback.applyFullscreen(true)
  // Goes through `fail`, which leaves full screen before the error is shown.
  shell.report({ message: 'No picture' })
  expect(isFull()).toBe(false)

  shell.reloads.reload()
  await build()
  // It is the same video, so `ready` asks for the interrupted full screen again.
  expect(isFull()).toBe(true)

  shell.report({ message: 'No picture' })
  // Loads another video without `forceReload`, which makes the shell drop the interrupted full
  // screen.
  shell.skip(true)
  await build()
  expect(isFull()).toBe(false)
  shell.playback?.applyFullscreen(true)
  // Ending the player leaves full screen as well, even without an error.
  end()
  expect(isFull()).toBe(false)
})
