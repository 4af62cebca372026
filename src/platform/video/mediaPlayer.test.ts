/*
 * Drives a `MediaPlayer` from two sides, by calling its methods and by emitting events on its
 * inner player, and compares what its observer hears. `openPlayer` starts a video and records each
 * observer call in `heard`. Tests first set the inner player's fields, then emit the event, since
 * an event carries only part of the state. Network answers come from the mocked `httpRequest`, and
 * time from fake timers where retries or delays matter.
 */
import { AppState, type AppStateStatus } from 'react-native'
import { recordAt } from '@/util/shapeRecord'
import { httpRequest } from '../network/http'
import type { MediaObserver } from './media'
import { MediaPlayer } from './mediaPlayer'

const reply = (text = '') => ({
  headers: { get: () => null },
  json: async () => undefined,
  status: 200,
  text: async () => text,
  url: '',
})

const openPlayer = (address = '/film.webm') => {
  const heard: (readonly unknown[])[] = []
  // Turns whatever callback is called into an entry such as ['onTime', 3, 0], so new callbacks of
  // the observer need no change here.
  const observer = new Proxy({} as MediaObserver, {
    get:
      (_, name) =>
      (...data: unknown[]) =>
        heard.push([name, ...data]),
  })
  const media = new MediaPlayer(observer)
  media.load({ address, autoplay: true, startsAt: 12 })
  // Drops what `load` itself has reported. The array has to be emptied in place, because the proxy
  // keeps writing to this one.
  heard.length = 0
  const { player } = media
  return { heard, media, player }
}

const loaded = {
  availableAudioTracks: [],
  availableSubtitleTracks: [],
  availableVideoTracks: [],
  duration: 0,
  videoSource: null,
}

const moment = {
  bufferedPosition: 0,
  currentLiveTimestamp: null,
  currentOffsetFromLive: 10,
  currentTime: 3,
}

/**
 * Lets pending promise callbacks run, so that chains of mocked requests finish. This needs real
 * timers, since fake ones would hold back `setImmediate`.
 */
const settle = () => new Promise(setImmediate)

// Also replaces the answers that the previous test has set up.
beforeEach(() => jest.mocked(httpRequest).mockResolvedValue(reply()))
afterEach(() => jest.useRealTimers())

test('a video that stops to load more only counts as paused once the user pauses it', () => {
  const { heard, media, player } = openPlayer()
  // The status tells the two kinds of stop apart: "loading" means waiting for data, "readyToPlay"
  // a real pause.
  const change = (playing: boolean, status: string) => {
    Object.assign(player, { playing, status })
    player.emit('playingChange', { isPlaying: playing })
  }
  change(true, 'readyToPlay')
  change(false, 'loading')
  change(true, 'readyToPlay')
  media.pause()
  // Neither the wait for data nor the call of `pause` is reported yet. The pause counts once the
  // player has really stopped.
  expect(heard).toEqual([['onPlaying']])
  change(false, 'readyToPlay')
  expect(heard.splice(0)).toEqual([['onPlaying'], ['onPaused']])

  change(true, 'readyToPlay')
  change(false, 'loading')
  // The player already stands still here, so no further stop event will come, and the pause has to
  // be reported without one.
  media.pause()
  change(true, 'readyToPlay')
  expect(heard).toEqual([['onPlaying'], ['onPaused'], ['onPlaying']])
})

test('a video reports no time while it loads', () => {
  const { heard, player } = openPlayer()
  const tick = (status: string) => {
    Object.assign(player, { status })
    player.emit('timeUpdate', moment)
  }
  // The player is still ready with the video before this one.
  tick('readyToPlay')
  expect(heard).toEqual([])
  player.emit('sourceLoad', loaded)
  heard.length = 0
  tick('loading')
  expect(heard).toEqual([])
  tick('readyToPlay')
  expect(heard).toEqual([['onTime', 3, 0]])
})

/**
 * "stop" is the player stopping without a call of `media.pause`. "wait" lets a second pass and
 * then reports a time.
 */
type Step = 'leave' | 'return' | 'stop' | 'openWindow' | 'closeWindow' | 'wait'

const OPEN = ['onPictureInPicture', { isOn: true, isRestored: false }]
const RESTORED = ['onPictureInPicture', { isOn: false, isRestored: true }]
const CLOSED = ['onPictureInPicture', { isOn: false, isRestored: false }]

// Each row has its name, whether background play is allowed, the steps, the expected calls of
// `player.pause`, and the expected reports. Some rows differ only in what follows a step: a stop
// counts as a pause after "wait" but not after "leave", and a closed window counts as restored
// only if "return" follows. So neither can be judged at the moment it happens.
test.each<readonly [string, boolean, readonly Step[], number, readonly unknown[]]>([
  ['a video that may play in the background continues there', true, ['leave', 'wait'], 0, []],
  ['a pause on the lock screen is reported', true, ['leave', 'stop'], 0, [['onPaused']]],
  [
    'a video that may not play in the background stops there',
    false,
    ['leave', 'wait', 'stop', 'return', 'wait'],
    1,
    [],
  ],
  [
    'a stop right before the user leaves the app doesn’t count as a pause',
    false,
    ['stop', 'leave', 'return', 'wait'],
    0,
    [],
  ],
  ['a stop while the app is open counts as a pause', false, ['stop', 'wait'], 0, [['onPaused']]],
  ['a video continues in a small window', false, ['leave', 'openWindow', 'wait'], 0, [OPEN]],
  [
    'returning to the app from the small window is reported',
    false,
    ['leave', 'openWindow', 'closeWindow', 'return', 'wait'],
    0,
    [OPEN, RESTORED],
  ],
  [
    'closing the small window is reported',
    true,
    ['leave', 'openWindow', 'closeWindow', 'wait'],
    0,
    [OPEN, CLOSED],
  ],
])('%s', (_name, playsInBackground, steps, pauses, told) => {
  jest.useFakeTimers()
  const listeners: ((state: AppStateStatus) => void)[] = []
  // Has to be in place before `openPlayer`, so that listeners which the player adds are caught.
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_type, listener) => {
    listeners.push(listener)
    return { remove: jest.fn() }
  })
  const { heard, media, player } = openPlayer()
  const moveTo = (state: AppStateStatus) => {
    // Set before the listeners run, so that the property and the event agree.
    AppState.currentState = state
    for (const hear of listeners) hear(state)
  }
  const take: Readonly<Record<Step, () => void>> = {
    closeWindow: () => media.followPictureInPicture(false),
    leave: () => moveTo('background'),
    openWindow: () => media.followPictureInPicture(true),
    return: () => moveTo('active'),
    stop: () => player.emit('playingChange', { isPlaying: false }),
    wait: () => {
      jest.advanceTimersByTime(1000)
      player.emit('timeUpdate', moment)
    },
  }
  // Loads again, because the video from `openPlayer` doesn't set `playsInBackground`.
  media.load({ address: '/film.webm', autoplay: true, playsInBackground })
  Object.assign(player, { status: 'readyToPlay' })
  player.emit('playingChange', { isPlaying: true })
  heard.length = 0
  for (const step of steps) take[step]()
  // Each "wait" emits a time update, which doesn't matter here.
  expect(heard.filter(([name]) => name !== 'onTime')).toEqual(told)
  expect(player.pause).toHaveBeenCalledTimes(pauses)
  // The state is global. Rows that end in the background would otherwise pass it on to the next
  // test.
  AppState.currentState = 'active'
})

test('a player reports no end before its video has loaded', () => {
  const { heard, player } = openPlayer()
  player.emit('playToEnd')
  expect(heard).toEqual([])
  player.emit('sourceLoad', loaded)
  player.emit('playToEnd')
  expect(heard).toContainEqual(['onEnded'])
})

test('a video starts at the given time, and reports its captions and duration', () => {
  const { heard, player } = openPlayer()
  // The track comes without an id and is expected to be reported with the id "0".
  const captions = [{ label: 'English', language: 'en' }]
  Object.assign(player, { duration: 60.5 })
  player.emit('sourceLoad', { ...loaded, availableSubtitleTracks: captions, duration: 60.5 })
  expect(player.currentTime).toBe(12)
  expect(heard).toEqual([
    ['onLoaded', { captions: [{ ...captions[0], id: '0' }], duration: 60.5, isLive: false }],
  ])
})

test('a live stream continues at the live position, and reports its date ranges', async () => {
  const { heard, media, player } = openPlayer('https://league.test/live/main.m3u8')
  // The first playlist only names a quality. Its relative address leads to the second one, which
  // has the date range.
  const playlists = new Map([
    ['https://league.test/live/main.m3u8', '#EXT-X-STREAM-INF:BANDWIDTH=1\nwide.m3u8'],
    [
      'https://league.test/live/wide.m3u8',
      '#EXT-X-DATERANGE:ID="game",START-DATE="2026-12-24T20:00:00Z",X-METADATA="type=beacon"',
    ],
  ])
  jest.mocked(httpRequest).mockImplementation(async (url) => reply(playlists.get(url)))
  Object.assign(player, { currentOffsetFromLive: 45, isLive: true })
  player.emit('sourceLoad', loaded)
  await settle()
  media.play()
  // Of the delay of 45 seconds, 10 remain after the jump.
  expect(player.seekBy).toHaveBeenCalledWith(35)

  heard.length = 0
  const at = (time: string) => ({ ...moment, currentLiveTimestamp: Date.parse(time) })
  // One second before the range starts, so nothing is reported. The next update is inside it and
  // reports it, and the last one doesn't repeat it.
  player.emit('timeUpdate', at('2026-12-24T19:59:59Z'))
  player.emit('timeUpdate', at('2026-12-24T20:00:01Z'))
  player.emit('timeUpdate', at('2026-12-24T20:00:02Z'))
  expect(heard.filter(([name]) => name === 'onDateRange')).toEqual([
    ['onDateRange', expect.objectContaining({ 'X-METADATA': 'type=beacon' })],
  ])
  media.release()
})

test('a live stream starts at its offset, without the qualities above its limit', async () => {
  const { media, player } = openPlayer()
  const address = 'https://league.test/live/main.m3u8'
  // The bitrates are deliberately unsorted, so the lowest quality isn't simply the first.
  const qualities = [3, 1, 2].map((rate) => `#EXT-X-STREAM-INF:BANDWIDTH=${rate}\n${rate}.m3u8`)
  const sound = '#EXT-X-MEDIA:TYPE=AUDIO,URI="sound.m3u8"'
  const playlist = ['#EXTM3U', sound, ...qualities].join('\r\n')
  jest.mocked(httpRequest).mockResolvedValue(reply(playlist))
  const playedAt = async (maxBitrate: number) => {
    media.load({ address, autoplay: true, liveOffset: 20, maxBitrate })
    // The source is only replaced after the playlist has been fetched.
    await settle()
    const { contentType, uri } = recordAt(jest.mocked(player.replace).mock.lastCall?.[0])
    expect(contentType).toBe('hls')
    const [, encoded] = String(uri).split(';base64,')
    // A shortened playlist arrives as base64 data, an unchanged one as its plain address. The
    // pattern yields bare names only if the addresses inside are absolute, as it starts after a
    // slash.
    return encoded ? atob(encoded).match(/[^/]+\.m3u8/g) : uri
  }
  expect(await playedAt(2)).toEqual(['sound.m3u8', '1.m3u8', '2.m3u8'])
  // All qualities exceed this limit, so the lowest one stays. With a limit of 3 nothing has to be
  // removed.
  expect(await playedAt(0.5)).toEqual(['sound.m3u8', '1.m3u8'])
  expect(await playedAt(3)).toBe(address)

  Object.assign(player, { currentOffsetFromLive: 8, currentTime: 60, isLive: true })
  player.emit('sourceLoad', loaded)
  // The stream is 8 seconds behind live but should be 20, so it moves back by 12.
  expect(player.seekBy).toHaveBeenCalledWith(-12)
  media.release()
})

/** Reports an error, and waits until the player has tried again. */
const fail = async (player: ReturnType<typeof openPlayer>['player'], message: string) => {
  player.emit('statusChange', { error: { message }, status: 'error' })
  // The async variant also lets awaited requests settle between the timers.
  await jest.advanceTimersByTimeAsync(2000)
}

test.each([
  ['lost answers', undefined, '6000'],
  ['missing files', 404, '3001'],
])('%s end a video that has never loaded only after a while', async (_, status, code) => {
  jest.useFakeTimers()
  const { heard, media, player } = openPlayer()
  jest.mocked(httpRequest).mockImplementation(async () => {
    // Without a status, the request fails like a broken connection.
    if (!status) throw new Error()
    return { ...reply(), status }
  })
  await fail(player, 'Source error')
  // One call comes from loading, the other from the first retry.
  expect(player.replace).toHaveBeenCalledTimes(2)
  expect(heard).toEqual([['onBuffering', true]])
  // With the one above, these are nine failures in a row, over about 18 seconds.
  for (let again = 0; again < 8; again += 1) await fail(player, 'Source error')
  expect(heard).toContainEqual(['onFailed', { code, message: 'Source error' }])
  media.release()
})

test('a video that breaks off continues where it stopped, unless its data is damaged', async () => {
  jest.useFakeTimers()
  const { heard, media, player } = openPlayer()
  player.emit('sourceLoad', loaded)
  Object.assign(player, { currentTime: 47 })
  // After a successful load, even 20 failures don't end the video. The position 47 has to survive
  // them, although the player is back at 0 from the second one on.
  for (let again = 0; again < 20; again += 1) {
    await fail(player, 'Source error Response code: 404')
    // The player begins anew with each source.
    Object.assign(player, { currentTime: 0 })
  }
  player.emit('sourceLoad', loaded)
  expect(player.currentTime).toBe(47)

  // The first damage only leads to another load. The second, still at 47, shows that this didn't
  // help and ends the video.
  await fail(player, 'Decoder error')
  player.emit('sourceLoad', loaded)
  expect(heard.some(([name]) => name === 'onFailed')).toBe(false)
  await fail(player, 'Decoder error')
  expect(heard.at(-1)).toEqual(['onFailed', { code: '5000', message: 'Decoder error' }])
  media.release()
})
