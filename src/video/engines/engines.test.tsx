/*
 * Renders the engine components with a real `EventEmitter` and checks what they report and what
 * they ask of the device's player. `drawEngine` mounts one engine, loads a request and returns the
 * engine with `heard`, the list of events recorded since then. The tests then play the part of the
 * device, by calling the engine's callbacks or emitting on its player, and compare `heard` or the
 * mocked player methods. Tests that look at the effects of closing have to await `settle` after
 * `unmount`, since an engine ends a little later than its component.
 */
import { act, render } from '@testing-library/react-native'
import { Activity, createRef } from 'react'
import { createEngineProps } from '@/testing/video/fakeEngineProps'
import { EventEmitter } from '../framework/EventEmitter'
import { EVENTS } from '../framework/events'
import { AnvatoVideoPlayer } from './anvato/AnvatoVideoPlayer'
import type { VideoPlayerEngine } from './engine'
import { MediaEngine } from './MediaEngine'
import type { TheoProps } from './theo/TheoEngine'
import { TheoVideoPlayer } from './theo/TheoVideoPlayer'

const { CONTROLS, PLAYER } = EVENTS

const ENGINES = { AnvatoVideoPlayer, TheoVideoPlayer }

const request = {
  currentVideo: { title: 'Touchdown', url: '/touchdown.webm' },
  currentVideoIndex: 0,
  playlist: [],
}

const drawEngine = (
  name: keyof typeof ENGINES = 'TheoVideoPlayer',
  autoplay = true,
  more: Partial<TheoProps> = {},
) => {
  const Engine = ENGINES[name]
  const eventEmitter = new EventEmitter()
  const heard: unknown[] = []
  for (const e of [...Object.values(PLAYER), CONTROLS.SHOW_CONTROLS]) {
    // An event with data is recorded as a pair, one without data as its bare type, so the expected
    // lists below mix both forms.
    eventEmitter.on({ callback: ({ data, type }) => heard.push(data ? [type, data] : type), e })
  }
  const engineRef = createRef<VideoPlayerEngine>()
  // `Activity` in hidden mode runs the cleanups of layout effects and ordinary effects but keeps
  // the component's state, just as for a screen that is covered by another.
  const draw = (mode: 'hidden' | 'visible') => (
    <Activity mode={mode}>
      <Engine
        {...createEngineProps(eventEmitter)}
        autoplay={autoplay}
        playerInstanceId={name}
        ref={engineRef}
        {...more}
      />
    </Activity>
  )
  const drawn = render(draw('visible'))
  const engine = engineRef.current
  // The ref is typed by the engine's interface only. This check narrows it to `MediaEngine`, whose
  // callbacks and `media` the tests use.
  if (!(engine instanceof MediaEngine)) throw new Error('No engine')
  engine.load(request)
  // Forgets what mounting and the first load have reported. The array is emptied in place because
  // the listeners above keep pushing to this same one.
  heard.length = 0
  return {
    ...drawn,
    engine,
    heard,
    show: (mode: 'hidden' | 'visible') => drawn.rerender(draw(mode)),
  }
}

/**
 * Lets queued microtasks run. `useEngine` puts `engine.end()` in one when the component closes.
 */
const settle = () => act(() => Promise.resolve())

const media = { captions: [], duration: 60.4, isLive: false }

test('the start of a video is reported once, and its time once per second', () => {
  const { engine, heard } = drawEngine()
  engine.onPlaying()
  // The times 0.2 and 0.9 both round down to 0 and give one event; 1.1 gives the next. The
  // duration 60.4 becomes 60.
  for (const time of [0.2, 0.9, 1.1]) engine.onTime(time, 60.4)
  engine.onPaused()
  engine.onPlaying()
  expect(heard).toEqual([
    [PLAYER.STARTED, { isAd: false }],
    [PLAYER.PLAYHEAD, { currentTime: 0, duration: 60 }],
    [PLAYER.PLAYHEAD, { currentTime: 1, duration: 60 }],
    PLAYER.PAUSED,
    PLAYER.RESUMED,
  ])
})

test.each(['AnvatoVideoPlayer', 'TheoVideoPlayer'] as const)(
  'a video in %s that doesn’t start by itself counts as paused',
  (name) => {
    const { engine, heard } = drawEngine(name, false)
    engine.onLoaded(media)
    expect(heard.at(-1)).toBe(PLAYER.PAUSED)
    // After the user has asked to play, the same loading callback must no longer end with a pause.
    engine.resume()
    engine.onLoaded(media)
    expect(heard.at(-1)).not.toBe(PLAYER.PAUSED)
  },
)

test('a video starts by itself if "Play" was pressed before its stream was found', () => {
  const { engine } = drawEngine('TheoVideoPlayer', false)
  engine.resume()
  // The request is loaded again after the press, so the wish to play has to outlast a new load.
  // The two calls are counted over the whole sequence.
  engine.load(request)
  engine.onLoaded(media)
  expect(engine.media.player.play).toHaveBeenCalledTimes(2)
})

test('preview pictures are reported for their own video only', () => {
  const { engine, heard } = drawEngine()
  const previews = { n: 24, thp: 90, twp: 160, url: '/touchdown' }
  engine.load({ ...request, eventMetadata: { previews } })
  engine.onLoaded(media)
  expect(heard).toContainEqual([PLAYER.PREVIEW_MATRICES_DETECTED, previews])
  // Without this, the event of the first video would still be in the list and the last check would
  // fail.
  heard.length = 0
  // A count that isn't a number makes the previews unusable, so they must not be reported.
  engine.load({ ...request, eventMetadata: { previews: { ...previews, n: 'many' } } })
  engine.onLoaded(media)
  // Events with data are pairs, so the list is flattened to search the types themselves.
  expect(heard.flat()).not.toContain(PLAYER.PREVIEW_MATRICES_DETECTED)
})

test('a video that starts pauses the other one', () => {
  const first = drawEngine('AnvatoVideoPlayer')
  const second = drawEngine('AnvatoVideoPlayer')
  first.engine.media.player.emit('playingChange', { isPlaying: true })
  second.engine.media.player.emit('playingChange', { isPlaying: true })
  expect(first.engine.media.player.pause).toHaveBeenCalled()
  expect(first.heard).toContain(CONTROLS.SHOW_CONTROLS)
})

test.each([
  ['with sound', false, ['unmute', 'mute']],
  ['muted', true, ['mute', 'unmute']],
] as const)(
  'the ad service learns of a live stream that plays %s, and of the user’s actions',
  async (_name, muted, [again, other]) => {
    const told: string[] = []
    const PALConnector = {
      destroy: () => told.push('destroyed'),
      nonceManager: 'nonce',
      sendAdTouch: () => told.push('touch'),
      sendPlaybackEnd: () => told.push('end'),
      sendPlaybackStart: () => told.push('start'),
    }
    const live = { live: true, muted, PALConnector }
    // Unlike `heard`, `told` isn't emptied after drawing, so a "start" sent during the first load
    // is kept.
    const { engine, unmount } = drawEngine('TheoVideoPlayer', true, live)
    // The player repeats its current state, which isn't an action of the user.
    engine[again]()
    engine[other]()
    unmount()
    // "end" and "destroyed" are sent by `end()`, which hasn't run yet when `unmount` returns.
    await settle()
    expect(told).toEqual(['start', 'touch', 'end', 'destroyed'])
  },
)

test('hiding a screen pauses its video, and only closing the screen releases it', async () => {
  const { engine, heard, show, unmount } = drawEngine()
  const { player } = engine.media
  player.emit('playingChange', { isPlaying: true })
  // Hiding runs the layout cleanup, which calls `engine.hide()`, but not the insertion cleanup,
  // which would end the engine.
  show('hidden')
  expect(player.pause).toHaveBeenCalled()
  expect(heard.at(-1)).toBe(PLAYER.PAUSED)
  // A release would come in a microtask, so checking without this wait would prove nothing.
  await settle()
  expect(player.release).not.toHaveBeenCalled()
  show('visible')
  unmount()
  await settle()
  expect(player.release).toHaveBeenCalledTimes(1)
})

test('a stream that stops delivering data is reported as a network error', () => {
  // Has to come before the engine is drawn, so that timers it starts are the fake ones.
  jest.useFakeTimers()
  const { engine, heard, unmount } = drawEngine()
  engine.onBuffering(true)
  jest.advanceTimersByTime(60_000)
  // The first event comes from the buffering itself and is skipped. Body and headline are those of
  // the `network` category, which lists 6000; `toRetry` is false because no `errorConfig` was
  // passed.
  expect(heard.slice(1)).toEqual([
    [
      PLAYER.ERROR,
      {
        errorMessage: {
          body: 'Please check your connection and try again.',
          errorCode: '6000',
          headline: 'Sorry! A network error has been detected.',
        },
        toRetry: false,
      },
    ],
  ])
  unmount()
  jest.useRealTimers()
})
