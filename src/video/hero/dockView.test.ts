import type { VideoState } from '../nowPlaying/NowPlayingStore'
import { getDockView } from './dockView'

const FILM = { mcpID: 'opening-night', title: 'Opening night' }
const HALF_WAY: VideoState = { currentTime: 30, duration: 60, playing: true }

test.each<[string, VideoState, typeof FILM | undefined, object]>([
  [
    'a film',
    HALF_WAY,
    FILM,
    { canPause: true, progress: { max: 60, value: 30 }, title: FILM.title },
  ],
  ['one that hasn’t begun', { duration: 60 }, FILM, { canPause: true, progress: null }],
  ['an ad', { ...HALF_WAY, adShowing: true }, FILM, { canPause: false, title: 'Ad' }],
  ['live pictures', { live: true }, FILM, { canPause: false, progress: { max: 1, value: 1 } }],
  [
    'live pictures that can be stopped',
    { live: true, videoPlayerProps: { enableTheoPlayer: true } },
    FILM,
    { canPause: true },
  ],
  [
    'what only holds a place',
    HALF_WAY,
    { ...FILM, mcpID: 'dummyvideoconfig' },
    { canPause: false },
  ],
  [
    'what can’t be had',
    { ...HALF_WAY, failure: 'It is gone.' },
    FILM,
    { canPause: false, progress: null, title: 'It is gone.' },
  ],
  ['nothing yet', {}, undefined, { canPause: true, progress: null, title: undefined }],
])('%s', (_name, player, item, view) => expect(getDockView(player, item)).toMatchObject(view))

test('sound alone can be stopped, and an ad in it keeps its name', () => {
  expect(getDockView({ live: true }, FILM, true)).toMatchObject({ canPause: true })
  expect(getDockView({ adShowing: true }, FILM, true)).toMatchObject({
    progress: { value: 0 },
    title: FILM.title,
  })
})
