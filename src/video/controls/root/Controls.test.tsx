/*
 * Tests the player's controls together with a fake player: which buttons appear in which state,
 * when they disappear, and how taps, clicks, keys and a remote control act on playback. `Player`
 * feeds the playback's state into the controls, so a press changes the state and the state changes
 * the screen. `open` sets up a playing video with visible controls, and tests then move time on
 * with `pass`. Many waits stop just short of a limit and then cross it, so changing a delay in the
 * controls means changing the numbers here.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useSyncExternalStore } from 'react'
import { DeviceEventEmitter } from 'react-native'
import { pass } from '@/testing/steps'
import { openFakePlayer } from '@/testing/video/fakePlayer'
import { EVENTS } from '../../framework/events'
import type { Playback } from '../../framework/Playback'
import type { PlayerState } from '../../framework/playerState'
import { CONTROLS_CURRENT_TIME, CONTROLS_SCRUBBER } from '../../framework/testIds'
import type { ControlsSettings } from '../sets/controlsSettings'
import { PlayerControls } from '../sets/PlayerControls'

interface Props {
  readonly onInlinePress?: () => void
  readonly operatedBy?: 'finger' | 'mouse' | 'remote'
  readonly playback: Playback
  readonly settings: ControlsSettings
}

/**
 * Subscribes to the playback, so each state change renders the controls again. Loading counts as
 * visible, so the controls are also asked for when a video loads while they are hidden.
 */
const Player = ({ onInlinePress, operatedBy = 'finger', playback, settings }: Props) => {
  const state = useSyncExternalStore(playback.subscribe, playback.getState)
  return (
    <PlayerControls
      {...state}
      audio={false}
      bifParser={undefined}
      controlsStore={playback.controlsStore}
      controlsVisible={state.controlsVisible || state.loading}
      disableAds
      eventEmitter={playback.eventEmitter}
      largeAudio={false}
      nowPlayingStore={playback.host.nowPlayingStore}
      onInlinePress={onInlinePress}
      operatedBy={operatedBy}
      ref={playback.attachControls}
      settings={settings}
    />
  )
}

/**
 * Loads the first request before changing the state, so the values given here apply on top of what
 * loading sets. `state` and `settings` are spread last and override the defaults.
 */
const open = async (state: Partial<PlayerState> = {}, settings: ControlsSettings = {}) => {
  const player = await openFakePlayer()
  const { playback, request } = player
  playback.load(request(0))
  playback.change({ controlsVisible: true, playing: true, playlistStarted: true, ...state })
  render(
    <Player playback={playback} settings={{ dockable: true, useNewStyles: true, ...settings }} />,
  )
  return player
}

/**
 * Labels of the buttons on screen. Uses the query that accepts no match, so a bare screen gives an
 * empty list instead of an error.
 */
const buttons = () => screen.queryAllByRole('button').map(({ props }) => props.accessibilityLabel)
const press = (label: string) => fireEvent.press(screen.getByLabelText(label))
/**
 * The panel is hidden from screen readers, so the query has to ask for hidden elements.
 */
const tapPicture = () =>
  fireEvent.press(screen.getByTestId('touch-panel', { includeHiddenElements: true }))

const SEEKING = ['Seek 10 Seconds Backward', 'Seek 10 Seconds Forward']
const SKIPPING = ['Skip Backward', 'Skip Forward']

/**
 * No `adCurrentTime` is given, so the ad can't be skipped yet. A later row sets it to 5, the very
 * second from which skipping is allowed.
 */
const AD = { adClickThroughUrl: 'https://ad.test', adShowing: true, adSkippableAfter: 5 }
const LIVE_STOP = { enableLiveStop: true }
const SIDEWAYS = { dockable: true, lockedLandscape: true }

// Each row gives a name, the state, the settings, the labels that must appear and those that must
// not. Other buttons may be present, and order doesn't matter.
test.each<[string, Partial<PlayerState>, ControlsSettings, string[], string[]]>([
  ['a video', {}, {}, ['Close', 'Pause', 'Fullscreen', ...SEEKING, ...SKIPPING], ['Replay']],
  ['a video that is loading', { loading: true }, {}, ['Close'], ['Pause', ...SEEKING]],
  ['a video too short to seek', { duration: 20 }, {}, ['Pause', ...SKIPPING], SEEKING],
  ['the only video in a playlist', { playlist: [{}] }, {}, ['Pause', ...SEEKING], SKIPPING],
  [
    'a video that hasn’t started',
    { playlistStarted: false, playing: false },
    {},
    ['Close', 'Play'],
    SEEKING,
  ],
  ['a player locked to landscape', {}, SIDEWAYS, ['Close'], ['Dock', 'Fullscreen']],
  [
    'a player in a page, locked to landscape',
    {},
    { ...SIDEWAYS, inline: true },
    ['Fullscreen'],
    ['Dock'],
  ],
  [
    'the end of a playlist',
    { endOfPlaylist: true },
    {},
    ['Close', 'Replay'],
    ['Pause', 'Play', ...SEEKING],
  ],
  ['a live stream', { live: true }, {}, ['Fullscreen'], ['Pause', ...SEEKING, ...SKIPPING]],
  ['a live stream that can be stopped', { live: true }, LIVE_STOP, ['Stop'], SEEKING],
  ['an ad', AD, {}, ['Close', 'Pause', 'Learn More'], [...SEEKING, ...SKIPPING, 'Skip Ad']],
  ['an ad that can now be skipped', { ...AD, adCurrentTime: 5 }, {}, ['Skip Ad'], []],
])('%s has the right buttons', async (_name, state, settings, offered, absent) => {
  await open(state, settings)
  expect(buttons()).toEqual(expect.arrayContaining(offered))
  for (const label of absent) expect(buttons()).not.toContain(label)
})

test('the controls disappear while a video plays, and stay while it is paused', async () => {
  const { playback } = await open()
  await pass(2900)
  // Restarts the countdown of 3000 ms. Without that, the controls would be gone 100 ms into the
  // next wait.
  press('Seek 10 Seconds Forward')
  await pass(2900)
  expect(playback.state.controlsVisible).toBe(true)
  // Completes 3000 ms since the press. What is left is the one button that brings the controls
  // back.
  await pass(100)
  expect(buttons()).toEqual(['Show controls'])

  tapPicture()
  // A single tap takes effect after a short wait, in which a second one would make it a double
  // tap.
  await pass(201)
  press('Pause')
  // Far longer than the countdown, which must not run while the video is paused.
  await pass(60_000)
  press('Play')
  await pass(3000)
  expect(buttons()).toEqual(['Show controls'])
})

test('the menu replaces the controls until the picture next to it is tapped', async () => {
  const { playback } = await open()
  press('Toggle options menu')
  // The open menu holds off the countdown too.
  await pass(60_000)
  expect(buttons()).toEqual(['Open Speed controls menu', 'Close'])
  press('Open Speed controls menu')
  press('Set speed to 2x')
  // Closes the menu at once, with no wait for a double tap. The next check also shows that the
  // menu is back on its main page, while the chosen speed stays.
  tapPicture()
  expect(buttons()).toContain('Pause')
  expect(playback.state).toMatchObject({ currentOptionsMenu: 'main', playbackRate: 2 })
})

test('a click on an ad pauses it, and another click resumes it', async () => {
  const { playback } = await openFakePlayer()
  playback.change({ adShowing: true, playing: true, playlistStarted: true })
  render(<Player operatedBy="mouse" playback={playback} settings={{}} />)
  // Sends the event that a press on the ad's view would send, since the ad itself isn't rendered
  // here. `act` applies the resulting state before the next check.
  const click = () => act(() => playback.eventEmitter.emit({ type: EVENTS.PLAYER.AD_VIEW_PRESSED }))
  click()
  expect(playback.state.playing).toBe(false)
  click()
  expect(playback.state.playing).toBe(true)
})

test('a page can handle the taps on its video itself', async () => {
  const { playback } = await openFakePlayer()
  const onInlinePress = jest.fn()
  playback.change({ controlsVisible: true, playing: true, playlistStarted: true })
  render(<Player onInlinePress={onInlinePress} playback={playback} settings={{ inline: true }} />)
  // With its own handler the page gets no buttons at all, although the state says that the
  // controls are visible.
  expect(buttons()).toEqual([])
  tapPicture()
  expect(onInlinePress).toHaveBeenCalledTimes(1)
})

test('while a video loads, the controls stay briefly, then only "Close" is left', async () => {
  const { playback } = await open()
  const setLoading = (loading: boolean) => act(() => playback.change({ loading }))
  setLoading(true)
  // The length of the next video isn't known yet. The buttons must not move under quick taps.
  act(() => playback.change({ duration: 0 }))
  // Still within the 250 ms for which the buttons stay when loading starts.
  await pass(200)
  expect(buttons()).toEqual(expect.arrayContaining(['Pause', ...SEEKING]))
  setLoading(false)
  // Loading that stops and starts again begins a new wait, after which just "Close" is left.
  setLoading(true)
  await pass(250)
  expect(buttons()).toEqual(['Close'])
  // The end of loading brings the buttons back without a delay.
  setLoading(false)
  expect(buttons()).toContain('Pause')
})

test('quick presses on the skip buttons take effect one after another, unless another video is opened', async () => {
  const { host, nowPlayingStore, request } = await open()
  const { playlist } = request(0)
  // Plays the part of the host: it records the opened video in the store, so that the next skip
  // counts from there. Without it, each skip would start from the same video.
  const openVideo = ({ currentVideoIndex }: { readonly currentVideoIndex: number }) =>
    nowPlayingStore.updateVideoState({ videoData: { currentVideoIndex, playlist } })
  host.load.mockImplementation(openVideo)
  const opened = () => host.load.mock.calls.map(([{ currentVideoIndex }]) => currentVideoIndex)
  press('Skip Forward')
  press('Skip Forward')
  press('Skip Backward')
  // The first skip acts at once, the next ones follow at intervals of 500 ms. Forward, forward,
  // backward from video 0 opens 1, 2 and 1.
  await pass(499)
  expect(opened()).toEqual([1])
  await pass(1)
  expect(opened()).toEqual([1, 2])
  await pass(1000)
  expect(opened()).toEqual([1, 2, 1])

  press('Skip Forward')
  press('Skip Backward')
  // Another video opens while the skip backward is still waiting. That skip is dropped, so just
  // the forward one, to video 2, is added.
  openVideo({ currentVideoIndex: 0 })
  await pass(60_000)
  expect(opened()).toEqual([1, 2, 1, 2])
})

test('of many presses on a skip button, as from a held key, only five count', async () => {
  const { host } = await open()
  // No time passes between the presses, so they all arrive before a second skip could take effect.
  for (let presses = 0; presses < 30; presses += 1) press('Skip Backward')
  await pass(60_000)
  // A skip back from the first video starts it again.
  expect(host.replay).toHaveBeenCalledTimes(5)
})

test('seek buttons stay under quick taps while a video loads', async () => {
  const { engine, playback } = await open({ currentTime: 0 })
  act(() => playback.change({ loading: true }))
  // The taps span 800 ms, longer than the buttons would stay without them, so each tap must renew
  // the 250 ms.
  for (let taps = 0; taps < 4; taps += 1) {
    press('Seek 10 Seconds Forward')
    await pass(200)
  }
  // Each tap adds to the target of the one before: 10, 20, 30, 40.
  expect(engine.seek.mock.calls).toEqual([[10], [20], [30], [40]])
  // Together with the 200 ms after the last tap this makes 250.
  await pass(50)
  expect(buttons()).toEqual(['Close'])
})

test('the scrubber works while a video loads, and the controls still disappear later', async () => {
  const { engine, playback } = await open()
  const bar = () => screen.getByTestId(CONTROLS_SCRUBBER)
  // Sends one phase of a touch, such as "Grant" or "Move". The place within the bar and on the
  // page are the same, as if the bar began at the page's left edge.
  const touch = (phase: string, place: number) =>
    fireEvent(bar(), `responder${phase}`, { nativeEvent: { locationX: place, pageX: place } })
  // Tests have no real layout. With a width of 100, a place reads as a percentage of the video.
  fireEvent(bar(), 'layout', { nativeEvent: { layout: { width: 100 } } })
  touch('Grant', 10)
  act(() => playback.change({ loading: true }))
  // A finger on the bar must keep it on screen, however long the loading takes.
  await pass(60_000)
  touch('Move', 50)
  touch('Release', 50)
  // Just the release seeks, once, to the middle of the video; the grant at 10 and the move cause
  // no seek.
  expect(engine.seek.mock.calls).toEqual([[(playback.state.duration ?? 0) / 2]])
  // The wait for hiding the buttons starts when the finger lifts.
  await pass(250)
  expect(buttons()).toEqual(['Close'])
  await pass(60_000)
  act(() => playback.change({ loading: false }))
  // The countdown of 3000 ms begins when loading ends, not earlier.
  await pass(2900)
  expect(buttons()).toContain('Pause')
  await pass(100)
  expect(buttons()).toEqual(['Show controls'])
})

test('a double tap hides the controls but not the loading sign, and the next tap shows "Close"', async () => {
  const { playback } = await open()
  // No time passes in between, so the two taps count as one double tap.
  const tapTwice = () => {
    tapPicture()
    tapPicture()
  }
  tapTwice()
  expect(buttons()).toEqual(['Show controls'])
  act(() => playback.change({ loading: true }))
  expect(screen.queryByTestId('Loader')).toBeNull()
  // The loading sign shows up after the same 250 ms, so a brief pause in loading doesn't make it
  // flash.
  await pass(250)
  expect(screen.queryByTestId('Loader')).not.toBeNull()
  // Not even "Show controls" is offered while the video loads.
  expect(buttons()).toEqual([])
  tapPicture()
  await pass(201)
  expect(buttons()).toEqual(['Close'])
})

test('keys control the player, except with Ctrl or if a control has handled them', async () => {
  const { engine, playback } = await open({ currentTime: 40 })
  // Sends a key press to the controls. `event` is spread last and replaces `nativeEvent` as a
  // whole, so the case with Ctrl has to repeat its `code`.
  const type = (code: string, event: object = {}) =>
    fireEvent(screen.getByTestId('VIDEO_CONTROLS'), 'keyDown', {
      isDefaultPrevented: () => false,
      nativeEvent: { code },
      preventDefault: jest.fn(),
      ...event,
    })
  type('Space')
  expect(playback.state.playing).toBe(false)
  type('ArrowLeft')
  // Marked as handled by another control. If it counted, a second seek would follow the one from
  // 40 to 30.
  type('ArrowRight', { isDefaultPrevented: () => true })
  expect(engine.seek.mock.calls).toEqual([[30]])
  type('KeyC')
  // If Ctrl were ignored, this press would turn the captions off again.
  type('KeyC', { nativeEvent: { code: 'KeyC', ctrlKey: true } })
  expect(playback.state.closedCaptionVisible).toBe(true)
})

test('by remote control, "Play" right after "Pause" is ignored, and quick seeks add up', async () => {
  const { engine, playback } = await openFakePlayer()
  const now = { currentTime: 40, duration: 120, playing: true }
  playback.change({ ...now, controlsVisible: true, playlistStarted: true })
  render(<Player operatedBy="remote" playback={playback} settings={{}} />)
  // "Play" follows with no time in between and must not undo the pause. At the end of the test,
  // after a wait, the same press works.
  press('Pause')
  press('Play')
  expect(playback.state.playing).toBe(false)

  const PRESSED = 0
  const RELEASED = 1
  // Three presses, each adding 10 seconds, take the time from 40 to 70, shown as 01:10. The
  // releases in between add nothing, and the last press has none.
  for (const eventKeyAction of [PRESSED, RELEASED, PRESSED, RELEASED, PRESSED]) {
    act(() => {
      DeviceEventEmitter.emit('onHWKeyEvent', { eventKeyAction, eventType: 'fastForward' })
    })
  }
  expect(screen.getByTestId(CONTROLS_CURRENT_TIME).props.children).toBe('01:10')
  // The display runs ahead while the engine waits, so that it is asked to seek once to the final
  // place instead of three times.
  expect(engine.seek).not.toHaveBeenCalled()
  await pass(1000)
  expect(engine.seek.mock.calls).toEqual([[70]])
  press('Play')
  expect(playback.state.playing).toBe(true)
})
