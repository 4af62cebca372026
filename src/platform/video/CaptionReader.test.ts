/*
 * Plays a film on a `MediaPlayer` without a network or a device: `httpRequest` answers from a
 * table of playlists and caption files, and the tests send the `timeUpdate` events themselves.
 * They compare the words offered at each time, and check whether the device's player was given the
 * caption track instead.
 */
import { httpRequest } from '../network/http'
import { MediaPlayer } from './mediaPlayer'

const FILM = 'https://league.test/film/main.m3u8'

/**
 * A caption file with one cue. Without an `end` it lasts 0.9 seconds: 00:00:05.000 becomes
 * 00:00:05.900.
 */
const words = (start: string, text: string, end = start.replace('.0', '.9')) =>
  `WEBVTT\n\nfirst\n${start} --> ${end} line:90%\n${text}\n`

/**
 * The English files cover 0 to 4 and 4 to 8 seconds. "Kick & run" lasts from 1 to 5, so it is in
 * both, and has to be shown once although only one copy has tags. `&constructor;` is no entity and
 * must stay as it is, even though objects have a property of that name.
 */
const FILES: Readonly<Record<string, string>> = {
  [FILM]: [
    '#EXTM3U',
    '#EXT-X-MEDIA:TYPE=AUDIO,GROUP-ID="sound",NAME="English",LANGUAGE="en",URI="sound.m3u8"',
    '#EXT-X-MEDIA:TYPE=SUBTITLES,GROUP-ID="texts",NAME="English",LANGUAGE="en",URI="en/all.m3u8"',
    '#EXT-X-MEDIA:TYPE=SUBTITLES,GROUP-ID="texts",NAME="Español",LANGUAGE="es",URI="es/all.m3u8"',
  ].join('\n'),
  'https://league.test/film/en/all.m3u8': '#EXTM3U\n#EXTINF:4,\n0.vtt\n#EXTINF:4,\n1.vtt\n',
  'https://league.test/film/en/0.vtt': words('00:01.000', '<i>Kick</i> &amp; run', '00:05.000'),
  'https://league.test/film/en/1.vtt': `${words('00:01.000', 'Kick &amp; run', '00:05.000')}\n${words('00:00:05.000', 'It’s &constructor; good!')}`,
  'https://league.test/film/es/all.m3u8': '#EXTM3U\n#EXTINF:4,\n0.vtt\n',
  // Unlike the film's times, these don't start at 0.
  'https://league.test/film/es/0.vtt': words('10:00:01.000', '¡Es bueno!'),
}

/**
 * `setImmediate` runs after all pending promise callbacks, so a whole chain of mocked requests is
 * done by then.
 */
const settle = () => new Promise(setImmediate)

const open = (address = FILM) => {
  jest.mocked(httpRequest).mockImplementation(async (url) => ({
    headers: { get: () => null },
    json: async () => undefined,
    status: url in FILES ? 200 : 404,
    text: async () => FILES[url] ?? '',
    url,
  }))
  // Any property of this argument is a function that does nothing, so the player can call whatever
  // it needs.
  const media = new MediaPlayer(new Proxy({} as never, { get: () => () => undefined }))
  media.load({ address, autoplay: true })
  const tracks = [
    { label: 'Inglés', language: 'en', name: 'English' },
    { label: 'Español', language: 'es', name: 'Español' },
  ]
  Object.assign(media.player, { availableSubtitleTracks: tracks })
  /** The captions at a time of the film. */
  const wordsAt = async (currentTime: number) => {
    // The first update only starts to read the files; the second finds their cues.
    for (let reading = 0; reading < 2; reading += 1) {
      media.player.emit('timeUpdate', {
        bufferedPosition: 0,
        currentLiveTimestamp: null,
        currentOffsetFromLive: null,
        currentTime,
      })
      await settle()
    }
    return media.captionWords.get()
  }
  return { media, tracks, wordsAt }
}

test('captions follow the film’s time, and disappear when they are switched off', async () => {
  const { media, wordsAt } = open()
  media.showCaptions('0')
  await settle()
  expect(await wordsAt(0.5)).toBe('')
  expect(await wordsAt(2)).toBe('Kick & run')
  expect(await wordsAt(4.5)).toBe('Kick & run')
  expect(await wordsAt(5.5)).toBe('It’s &constructor; good!')
  expect(await wordsAt(9)).toBe('')
  expect(media.player.subtitleTrack).toBeNull()
  media.showCaptions(undefined)
  expect(await wordsAt(5.5)).toBe('')
})

test('a lost file of captions leaves out only its own, until it arrives', async () => {
  // `settle` needs the real `setImmediate`; the pause before the next request runs on fake time.
  jest.useFakeTimers({ doNotFake: ['setImmediate'] })
  const { media, wordsAt } = open()
  media.showCaptions('0')
  await settle()
  const answer = jest.mocked(httpRequest).getMockImplementation()
  jest.mocked(httpRequest).mockImplementation(async (url, request) => {
    if (!answer || url.endsWith('/1.vtt')) throw new Error()
    return answer(url, request)
  })
  expect(await wordsAt(2)).toBe('Kick & run')
  expect(await wordsAt(5.5)).toBe('')
  jest.mocked(httpRequest).mockImplementation(answer)
  // As long as the reader's `PAUSE`. Only then does it forget the failed file, so that the next
  // update requests it again.
  await jest.advanceTimersByTimeAsync(2000)
  expect(await wordsAt(5.5)).toBe('It’s &constructor; good!')
  expect(media.player.subtitleTrack).toBeNull()
  jest.useRealTimers()
})

// The Spanish cue starts at 36,001 seconds, but its file covers 0 to 4. This shows only once the
// file is read, so the test has to send a time before it looks at the track.
test.each([
  ['whose times don’t match the film', FILM, 1],
  ['that can’t be found', 'https://league.test/gone.m3u8', 0],
  ['inside a video file', 'https://league.test/film.mp4', 0],
])('captions %s are left to the device', async (_which, address, track) => {
  const { media, tracks, wordsAt } = open(address)
  media.showCaptions(String(track))
  await settle()
  expect(await wordsAt(1)).toBe('')
  expect(media.player.subtitleTrack).toBe(tracks[track])
})
