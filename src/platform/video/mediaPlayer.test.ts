import { AppState } from 'react-native'
import { httpRequest } from '../network/http'
import type { MediaObserver } from './media'
import { MediaPlayer } from './mediaPlayer'

jest.mock('../network/http')

const reply = (text = '') => ({
  headers: { get: () => null },
  json: async () => undefined,
  status: 200,
  text: async () => text,
  url: '',
})

const openPlayer = (address = '/film.webm') => {
  const heard: (readonly unknown[])[] = []
  const observer = new Proxy({} as MediaObserver, {
    get:
      (_, name) =>
      (...data: unknown[]) =>
        heard.push([name, ...data]),
  })
  const media = new MediaPlayer(observer)
  media.load({ address, autoplay: true, startsAt: 12 })
  heard.length = 0
  const { player } = media
  return { heard, media, player }
}

const settle = () => new Promise(setImmediate)

beforeEach(() => jest.mocked(httpRequest).mockResolvedValue(reply()))

test('standing still is a pause only when nothing else explains it', () => {
  const { heard, player } = openPlayer()
  player.emit('playingChange', { isPlaying: true })
  Object.assign(player, { status: 'loading' })
  player.emit('playingChange', { isPlaying: false })
  Object.assign(player, { status: 'readyToPlay' })
  player.emit('playingChange', { isPlaying: true })
  player.emit('playingChange', { isPlaying: false })
  expect(heard).toEqual([['onPlaying'], ['onPaused']])
})

test.each([
  ['that goes on there has been stopped by somebody', true, [['onPlaying'], ['onPaused']]],
  ['that waits there goes on later', false, [['onPlaying']]],
])('behind other apps, a video %s', (_name, playsInBackground, told) => {
  const { heard, media, player } = openPlayer()
  media.load({ address: '/film.webm', autoplay: true, playsInBackground })
  heard.length = 0
  Object.assign(player, { status: 'readyToPlay' })
  player.emit('playingChange', { isPlaying: true })
  AppState.currentState = 'background'
  player.emit('playingChange', { isPlaying: false })
  AppState.currentState = 'active'
  expect(heard).toEqual(told)
})

test('a video begins where it is asked to', () => {
  const { heard, player } = openPlayer()
  const captions = [{ label: 'English', language: 'en' }]
  Object.assign(player, { duration: 60.5 })
  player.emit('sourceLoad', {
    availableAudioTracks: [],
    availableSubtitleTracks: captions,
    availableVideoTracks: [],
    duration: 60.5,
    videoSource: null,
  })
  expect(player.currentTime).toBe(12)
  expect(heard).toEqual([
    ['onLoaded', { captions: [{ ...captions[0], id: '0' }], duration: 60.5, isLive: false }],
  ])
})

test('a live stream goes on at its edge, and names its programs', async () => {
  const { heard, media, player } = openPlayer('https://league.test/live/main.m3u8')
  const playlists = new Map([
    ['https://league.test/live/main.m3u8', '#EXT-X-STREAM-INF:BANDWIDTH=1\nwide.m3u8'],
    [
      'https://league.test/live/wide.m3u8',
      '#EXT-X-DATERANGE:ID="game",START-DATE="2026-12-24T20:00:00Z",X-METADATA="type=beacon"',
    ],
  ])
  jest.mocked(httpRequest).mockImplementation(async (url) => reply(playlists.get(url)))
  Object.assign(player, { currentOffsetFromLive: 45, isLive: true })
  player.emit('sourceLoad', {
    availableAudioTracks: [],
    availableSubtitleTracks: [],
    availableVideoTracks: [],
    duration: 0,
    videoSource: null,
  })
  await settle()
  media.play()
  expect(player.seekBy).toHaveBeenCalledWith(35)

  heard.length = 0
  const moment = { bufferedPosition: 0, currentOffsetFromLive: 10, currentTime: 3 }
  const at = (time: string) => ({ ...moment, currentLiveTimestamp: Date.parse(time) })
  player.emit('timeUpdate', at('2026-12-24T19:59:59Z'))
  player.emit('timeUpdate', at('2026-12-24T20:00:01Z'))
  player.emit('timeUpdate', at('2026-12-24T20:00:02Z'))
  expect(heard.filter(([name]) => name === 'onDateRange')).toEqual([
    ['onDateRange', expect.objectContaining({ 'X-METADATA': 'type=beacon' })],
  ])
  media.release()
})

test.each([
  ['an address that answers', () => Promise.resolve(reply()), '3000'],
  ['one out of reach', () => Promise.reject(new Error()), '6000'],
])('a failure blames %s by its code', async (_, answer, code) => {
  const { heard, player } = openPlayer()
  jest.mocked(httpRequest).mockImplementation(answer)
  player.emit('statusChange', { error: { message: 'Source error' }, status: 'error' })
  await settle()
  expect(heard).toEqual([['onFailed', { code, message: 'Source error' }]])
})
